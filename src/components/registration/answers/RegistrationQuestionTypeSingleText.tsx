/*
 * Draws a sub-question as a label with a one-line text field below it. Each change goes to
 * answerSetter under the sub-question's field name, and the field is locked while isWaiting is
 * set.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { RegistrationTextInput } from './RegistrationTextInput';
import type { SubQuestionProps } from './SubQuestionProps';

/** Something more to write below a question. */
export function RegistrationQuestionTypeSingleText({
  subQuestion,
  answer,
  answerSetter,
  isWaiting,
}: SubQuestionProps) {
  const { field_name, question_text } = subQuestion;
  // The answer is only the field's starting text; from then on the field holds what is typed. A
  // missing answer starts it empty, while a 0 would stand as '0', because ?? replaces just null
  // and undefined.
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{question_text}</Text>
      <RegistrationTextInput
        testID={`reg_sub_question_input_${field_name}`}
        accessibilityLabel={question_text ?? ''}
        defaultValue={String(answer ?? '')}
        onChangeText={(text) => answerSetter(field_name, text)}
        editable={!isWaiting}
      />
    </View>
  );
}

/**
 * The colour follows the spread so that it replaces any colour in the shared note style.
 */
const styles = StyleSheet.create({
  field: { gap: VVStyle.responsiveSize(8) },
  label: { ...textStyles.note, color: Colors.VVText3 },
});
