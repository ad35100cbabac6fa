/*
 * Draws a sub-question as a line of text with a switch beside it, and turns the switch's true and
 * false into the answers 1 and 0. The text is plain for most field names, but for the user
 * agreement it is a link that opens the agreement.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ShowUserAgreementPopup } from '@/components/entry/legal/ShowUserAgreementPopup';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { VVSwitch } from '@/components/user-interface/VVSwitch';
import type { SubQuestionProps } from './SubQuestionProps';

/** Something more to switch on below a question. */
export function RegistrationQuestionTypeSingleCheckbox({
  subQuestion,
  answer,
  answerSetter,
}: SubQuestionProps) {
  const { field_name, question_text } = subQuestion;
  // The text also names the switch for screen readers, so a missing one becomes an empty string
  // for both.
  const text = question_text ?? '';
  // Only the number 1 turns the switch on; undefined, 0 and the string '1' all show it off.
  // Pressing the link opens the agreement and leaves the answer as it is, so agreeing takes the
  // switch itself.
  return (
    <View style={styles.row}>
      {field_name === 'agreetoterms' ? (
        <VVButton
          testID="agreetoterms_button"
          accessibilityRole="link"
          onPress={ShowUserAgreementPopup}
          style={styles.link}
        >
          <Text style={[styles.text, styles.linkText]}>{text}</Text>
        </VVButton>
      ) : (
        <Text style={[styles.text, styles.label]}>{text}</Text>
      )}
      <VVSwitch
        testID={`reg_sub_question_switch_${field_name}`}
        accessibilityLabel={text}
        isActive={answer === 1}
        onChange={(isActive) => answerSetter(field_name, isActive ? 1 : 0)}
      />
    </View>
  );
}

/**
 * Link and label both take the free width, which keeps the switch at the right edge in either
 * case.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
  },
  link: { flex: 1, minHeight: VVStyle.responsiveSize(44), justifyContent: 'center' },
  label: { flex: 1 },
  text: textStyles.small,
  linkText: { textDecorationLine: 'underline' },
});
