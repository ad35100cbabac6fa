import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { AnswerValue } from '@/api/records';
import { RegistrationTextInput } from '@/components/registration/answers/RegistrationTextInput';
import { heldAnswer } from '@/components/registration/questions/RegistrationQuestion';
import { keepAnswer } from '@/components/registration/questions/writtenAnswers';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';

type Props = QuestionEditorProps & { isLong?: boolean };

/** A question that is answered in one line, or in a few sentences. */
export function ProfileEditQuestionTypeText({ isLong = false, ...editor }: Props) {
  const { field_name, question_text } = editor.question;
  const text = useRef<AnswerValue | undefined>(heldAnswer(editor.question));
  return (
    <QuestionFrame {...editor} answer={() => [{ key: field_name, value: text.current }]}>
      <RegistrationTextInput
        testID={`profile_edit_question_input_${field_name}`}
        accessibilityLabel={question_text ?? ''}
        defaultValue={String(text.current ?? '')}
        onChangeText={(typed) => {
          text.current = typed;
          if (isLong) keepAnswer(field_name, typed);
        }}
        autoFocus
        multiline={isLong}
        style={isLong && styles.long}
      />
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({
  long: {
    height: VVStyle.responsiveSize(168),
    paddingVertical: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(20),
    textAlignVertical: 'top',
  },
});
