/*
 * Draws a question with a text field of several lines and a counter laid over its lower right
 * corner. The field keeps its own text after the start, while the counter is worked out from the
 * stored answer, so it moves only when answerSetter leads to a new render.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { QuestionProps } from '../questions/RegistrationQuestionState';
import { RegistrationTextInput } from './RegistrationTextInput';

/**
 * Used both as the field's limit and as the figure shown in the counter, so the two cannot drift
 * apart.
 */
const longest = 500;

/** A question that is answered in a few sentences. */
export function RegistrationQuestionTypeTextarea({ questionState, answerSetter }: QuestionProps) {
  const { question, answer, isWaiting } = questionState;
  if (!question) return null;
  const name = question.field_name;
  // String makes the length usable for an answer that is a number too. The length counts UTF-16
  // units: 'abc' counts 3, a simple emoji 2.
  const text = String(answer[name] ?? '');
  return (
    <View>
      <RegistrationTextInput
        testID={`registration_question_text_input_${name}`}
        accessibilityLabel={question.question_text ?? ''}
        defaultValue={text}
        onChangeText={(typed) => answerSetter(name, typed)}
        editable={!isWaiting}
        multiline
        maxLength={longest}
        style={styles.input}
      />
      <Text style={styles.counter}>
        {text.length}/{longest}
      </Text>
    </View>
  );
}

/**
 * The counter lies on top of the field, so pointerEvents lets a tap on it reach the text below.
 */
const styles = StyleSheet.create({
  input: {
    height: VVStyle.responsiveSize(138),
    paddingTop: VVStyle.responsiveSize(12),
    // Room for the counter.
    paddingBottom: VVStyle.responsiveSize(28),
    lineHeight: VVStyle.responsiveSize(20),
    textAlignVertical: 'top',
  },
  counter: {
    ...textStyles.note,
    position: 'absolute',
    right: VVStyle.responsiveSize(12),
    bottom: VVStyle.responsiveSize(8),
    color: Colors.VVText3,
    pointerEvents: 'none',
  },
});
