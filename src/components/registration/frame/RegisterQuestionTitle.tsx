/*
 * Shows the wording of the question as a heading, in a view whose test id carries the field name.
 */
import { StyleSheet, Text, View } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import type { RegistrationQuestionState } from '../questions/RegistrationQuestionState';

type Props = { questionState: RegistrationQuestionState };

export function RegisterQuestionTitle({ questionState: { question } }: Props) {
  // A missing question or an empty text renders nothing, so no blank heading takes up room above
  // the answers.
  if (!question || question.question_text === '') return null;
  return (
    <View testID={`registration_question_title_area_${question.field_name}`}>
      <Text role="heading" testID="registration_question_title_text" style={styles.title}>
        {question.question_text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ title: textStyles.title });
