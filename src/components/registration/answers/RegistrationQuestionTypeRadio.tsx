/*
 * Lists the answers of a question as radio options and marks the one that equals the stored
 * answer. The selection lives in questionState, so a press shows only once answerSetter has led to
 * a render with the new answer.
 */
import { StyleSheet, View } from 'react-native';
import { RegistrationRadioOption } from '@/components/user-interface/selects/RegistrationRadioOption';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { QuestionProps } from '../questions/RegistrationQuestionState';

/** A question with one answer of several. */
export function RegistrationQuestionTypeRadio({ questionState, answerSetter }: QuestionProps) {
  const { question, answer } = questionState;
  if (!question) return null;
  const name = question.field_name;
  // The comparison is strict: a stored '2' leaves the option with the value 2 unmarked. A question
  // without answers gives an empty group.
  return (
    <View role="radiogroup" aria-label={question.question_text ?? ''} style={styles.list}>
      {question.answers?.map(({ value, text_value }) => (
        <RegistrationRadioOption
          key={value}
          testID={`radio_option_${name}_${value}`}
          text={text_value}
          isSelected={answer[name] === value}
          onPress={() => answerSetter(name, value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: VVStyle.responsiveSize(8) } });
