/*
 * Covers a locked answer with a blur and, above it, a button showing the question and a lock. A
 * press passes the question and the refresh callback to `OpenTheLock`, which shows the modal where
 * the viewer can answer. All of this depends on `joints.editQuestion`: while it is unset, the
 * button is disabled and the invitation to open the lock is left out, but blur, title and lock
 * icon stay.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconLock } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { BlurredViewV2 } from '@/components/user-interface/modals/BlurredViewV2';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { joints } from '../joints';
import type { TextQuestion } from '../record/profileParts';
import { OpenTheLock } from './OpenTheLock';
import { QuestionBadge } from './QuestionBadge';

type Props = { question: TextQuestion; refreshFunction: () => void };

/** Lies over an answer that the viewer may read once they have answered the same question. */
export function AnswerLock({ question, refreshFunction }: Props) {
  // The title is used only on the cover; the modal gets the other four fields and finds its own
  // wording from `fieldName`. Blur and button both fill their parent absolutely, so the parent has
  // to be the box around the answer, and the button must come second to lie on top and receive the
  // press.
  const { fieldName, editKey, title, icon, colors } = question;
  return (
    <>
      <BlurredViewV2 style={StyleSheet.absoluteFill} />
      <VVButton
        testID={`profile_text_question_${fieldName}_locked_button`}
        disabled={!joints.editQuestion}
        onPress={() => OpenTheLock({ fieldName, editKey, icon, colors }, refreshFunction)}
        style={[StyleSheet.absoluteFill, styles.cover]}
      >
        <QuestionBadge icon={icon} colors={colors} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.unlock}>
            <IconLock size={VVStyle.responsiveSize(20)} color={Colors.White} />
            {joints.editQuestion && <Text style={styles.label}>{Language('open_the_lock')}</Text>}
          </View>
        </View>
      </VVButton>
    </>
  );
}

const styles = StyleSheet.create({
  cover: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(12),
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  texts: { flex: 1, minWidth: 0, gap: VVStyle.responsiveSize(2) },
  title: { ...textStyles.note, color: Colors.White },
  unlock: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(6) },
  label: { ...textStyles.heading, color: Colors.White },
});
