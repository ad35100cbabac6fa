/*
 * Draws one question with its heading, an optional detail and a field of several lines. It keeps
 * no state: the text comes from the answers by field name, and each change goes back to the caller
 * with that same name. IntroductionQuestions stores it and passes the new set down again.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { AboutDetailQuestion } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  questionObject: AboutDetailQuestion;
  /** By the questions' field names. */
  answers: Readonly<Record<string, string>>;
  /**
   * Called at each change of the text, not when the field is left, so the caller's set is up to
   * date when the member goes on.
   */
  iAmGivingAnswer: (text: string, fieldName: string) => void;
};

/** A question that is answered in the member's own words. */
export function TextFieldTypeQuestion({ questionObject, answers, iAmGivingAnswer }: Props) {
  // The field name does three jobs here: it finds the starting text, names the answer in the
  // callback, and is the key of the input. The key makes React mount a new input for another
  // question; without it the starting text, which is meant for mounting, could leave the former
  // question's words in the field.
  const { field_name, question_text, question_detail } = questionObject;
  return (
    <View style={styles.question}>
      <Text role="heading" testID="introduction_question" style={styles.title}>
        {question_text}
      </Text>
      {question_detail !== '' && <Text style={styles.detail}>{question_detail}</Text>}
      <VVCustomTextInput
        key={field_name}
        testID="introduction_answer"
        accessibilityLabel={question_text}
        multiline
        defaultValue={answers[field_name] ?? ''}
        onChangeText={(text) => iAmGivingAnswer(text, field_name)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: VVStyle.responsiveSize(12) },
  title: { ...textStyles.title, textAlign: 'center' },
  detail: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
  input: {
    ...textStyles.body,
    height: VVStyle.responsiveSize(200),
    marginTop: VVStyle.responsiveSize(8),
    padding: VVStyle.responsiveSize(16),
    textAlignVertical: 'top',
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.BackgroundGrey,
  },
});
