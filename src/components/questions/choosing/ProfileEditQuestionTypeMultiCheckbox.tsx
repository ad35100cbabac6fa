/*
 * Shows every answer as a checkbox bar and gives QuestionFrame the list of chosen values as one
 * pair under field_name.
 */
import { useState } from 'react';
import { toggled } from '@/components/registration/questions/toggled';
import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';
import { AnswerBar } from './AnswerBar';
import { isChoice } from './choices';

/** A question with as many answers as the member likes. */
export function ProfileEditQuestionTypeMultiCheckbox(editor: QuestionEditorProps) {
  const { field_name, answers, pre_selected_answer } = editor.question;
  const [chosen, setChosen] = useState(pre_selected_answer ?? []);
  // A row whose value is null or undefined is still shown, with its text as the key, but is never
  // selected and ignores a press. A value of 0 counts as a choice.
  return (
    <QuestionFrame {...editor} isList answer={() => [{ key: field_name, value: chosen }]}>
      {answers?.map(({ value, text_value }) => (
        <AnswerBar
          key={value ?? text_value}
          role="checkbox"
          testID={`profile_edit_answer_${field_name}_${value}`}
          text={text_value}
          isSelected={isChoice(value) && chosen.includes(value)}
          onPress={() => isChoice(value) && setChosen(toggled(chosen, value))}
        />
      ))}
    </QuestionFrame>
  );
}
