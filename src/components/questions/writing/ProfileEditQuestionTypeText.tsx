/*
 * Edits a written answer in one line or several. The text lives in a ref, not in state: the input
 * starts from it and each change is written back to it and to the drafts, without a render. The
 * button reads the ref when it is pressed.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { RegistrationTextInput } from '@/components/registration/answers/RegistrationTextInput';
import { heldAnswer } from '@/components/registration/questions/RegistrationQuestion';
import { answerPlace } from '@/components/registration/questions/writtenAnswers';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { changeDraft, draftTo } from '@/member/drafts';
import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';

type Props = QuestionEditorProps & { isLong?: boolean };

/** A question that is answered in one line, or in a few sentences. */
export function ProfileEditQuestionTypeText({ isLong = false, ...editor }: Props) {
  const { field_name, question_text } = editor.question;
  const held = heldAnswer(editor.question);
  const saved = String(held ?? '');
  const place = answerPlace(field_name);
  const text = useRef(draftTo(place, saved));
  // An unchanged text gives back the held value itself, not its string: a held 180 stays a number,
  // and where nothing was held the value stays undefined instead of "". A held text that was
  // erased does go back as "".
  const answer = () => [{ key: field_name, value: text.current === saved ? held : text.current }];
  return (
    <QuestionFrame {...editor} answer={answer}>
      <RegistrationTextInput
        testID={`profile_edit_question_input_${field_name}`}
        accessibilityLabel={question_text ?? ''}
        defaultValue={text.current}
        editable={!editor.isSaving}
        onChangeText={(typed) => {
          text.current = typed;
          changeDraft(place, typed, saved);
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
