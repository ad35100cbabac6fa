/*
 * Shows the explaining text of a question, or nothing at all when there is none.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { RegistrationQuestionState } from '../questions/RegistrationQuestionState';

type Props = { questionState: RegistrationQuestionState };

export function RegisterQuestionDescription({ questionState: { question } }: Props) {
  const detail = question?.question_detail ?? '';
  // A detail made up of spaces counts as empty, so '  ' leaves no blank line in the layout. Only
  // the space character is removed: a line break would still count as text.
  if (detail.replaceAll(' ', '') === '') return null;
  return (
    <Text testID="registration_question_description_text" style={styles.text}>
      {detail}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...textStyles.small,
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText3,
  },
});
