/*
 * Draws the top of a question's editor: the question, its detail where there is one, and a button
 * that closes the panel. It holds no state, and closing hands back no answer.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { QuestionEditorProps } from './QuestionEditorProps';

/** The question, and the way out without an answer. */
export function ProfileEditQuestionsHeader({
  question,
  closeEditPanel,
}: Pick<QuestionEditorProps, 'question' | 'closeEditPanel'>) {
  const { question_text, question_detail } = question;
  // The double negation turns a missing or empty detail into false, for which React draws nothing,
  // so no gap is left below the title.
  return (
    <View style={styles.head}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {question_text}
        </Text>
        {!!question_detail && <Text style={styles.detail}>{question_detail}</Text>}
      </View>
      <IconButton
        testID="profile_edit_question_close"
        label={Language('ui_close')}
        onPress={closeEditPanel}
      >
        <IconClose color={Colors.VVText4} />
      </IconButton>
    </View>
  );
}

/**
 * The texts take the width that the button leaves, so a long question wraps instead of pushing the
 * button out. The button stays at the top however many lines there are.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: VVStyle.responsiveSize(12),
    paddingTop: VVStyle.responsiveSize(12),
    paddingBottom: VVStyle.responsiveSize(4),
    paddingLeft: VVStyle.responsiveSize(24),
    paddingRight: VVStyle.responsiveSize(14),
  },
  texts: { flex: 1, gap: VVStyle.responsiveSize(2), paddingVertical: VVStyle.responsiveSize(8) },
  title: textStyles.title,
  detail: { ...textStyles.small, color: Colors.VVText2 },
});
