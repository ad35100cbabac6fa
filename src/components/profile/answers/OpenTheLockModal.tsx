/*
 * Shows the locked question in a sheet and invites the viewer to answer it. Pressing the card
 * opens the question's editor through `joints.editQuestion`, calls the refresh callback and closes
 * the sheet. Leaving by the quit button only calls `onClose`, so nothing is refreshed. The sheet
 * keeps no state of its own: whoever shows it decides through `isOpen` and `onClose`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ReturnReadableStringForProfileTextQuestionsKey } from '@/components/facts/textQuestions';
import { Colors } from '@/components/user-interface/Colors';
import { VVModal } from '@/components/user-interface/modals/VVModal';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { joints } from '../joints';
import type { TextQuestion } from '../record/profileParts';
import { QuestionBadge } from './QuestionBadge';

/**
 * Just what the sheet needs to draw the badge, look up the wording and open the editor. The answer
 * itself isn't part of it.
 */
export type LockedQuestion = Pick<TextQuestion, 'fieldName' | 'editKey' | 'icon' | 'colors'>;

type Props = {
  isOpen?: boolean;
  onClose: () => void;
  /**
   * Has to bear being called more than once: it runs on the press and is also handed to the
   * editor.
   */
  callbackFunction: () => void;
  modalStateGiven: LockedQuestion;
};

/** An answer for an answer: whoever answers the question reads what the other member wrote. */
export function OpenTheLockModal({
  isOpen = false,
  onClose,
  callbackFunction,
  modalStateGiven,
}: Props) {
  // `fieldName` serves to find the readable question, `editKey` to tell the editor which question
  // to open; the two aren't interchangeable.
  const { fieldName, editKey, icon, colors } = modalStateGiven;
  function answer() {
    // The editor receives the callback as well, since the viewer's answer doesn't exist yet at the
    // time of the press. If no editor is set, the optional call does nothing and the sheet still
    // closes.
    joints.editQuestion?.(editKey, callbackFunction);
    callbackFunction();
    onClose();
  }
  // The modal's own padding is set to 0 because `sheet` brings its own; otherwise the two would
  // add up.
  return (
    <VVModal
      isOpen={isOpen}
      onClose={onClose}
      contentHorizontalPadding={0}
      contentVerticalPadding={0}
    >
      <View style={styles.sheet}>
        <VVButton testID="open_the_lock_close_button" onPress={onClose} style={styles.close}>
          <Text style={styles.closeText}>{Language('acc_quit')}</Text>
        </VVButton>
        <View style={styles.question}>
          <QuestionBadge icon={icon} colors={colors} />
          <Text style={styles.title}>
            {ReturnReadableStringForProfileTextQuestionsKey(fieldName)}
          </Text>
        </View>
        <VVButton testID="open_the_lock_answer_button" onPress={answer} style={styles.card}>
          <View style={styles.texts}>
            <Text style={styles.cardTitle}>{Language('open_the_lock_free_title')}</Text>
            <Text style={styles.cardText}>{Language('open_the_lock_free_description')}</Text>
          </View>
          <View style={styles.pill}>
            <Text style={styles.pillText}>{Language('ui_reply')}</Text>
          </View>
        </VVButton>
      </View>
    </VVModal>
  );
}

/**
 * `texts` takes the width left by the pill and may shrink below its content, so long translations
 * wrap instead of pushing the pill out of the card.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(20),
  },
  close: {
    alignSelf: 'flex-end',
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  closeText: { ...textStyles.label, color: Colors.VVText3 },
  question: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(12) },
  title: { ...textStyles.heading, flex: 1 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    marginTop: VVStyle.responsiveSize(20),
    padding: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.BrandLightBackgroundColor,
  },
  texts: { flex: 1, minWidth: 0, gap: VVStyle.responsiveSize(4) },
  cardTitle: textStyles.label,
  cardText: { ...textStyles.small, color: Colors.VVText2 },
  pill: {
    paddingVertical: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: Colors.BrandColor,
  },
  pillText: { ...textStyles.label, color: Colors.White },
});
