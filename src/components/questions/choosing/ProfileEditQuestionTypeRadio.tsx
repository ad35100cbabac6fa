/*
 * Lets the member pick one answer and, where the question brings a single checkbox with it, answer
 * that as well. The main choice lives here, the other in useSubAnswer, and QuestionFrame gets both
 * in one list.
 */
import { useState } from 'react';
import { heldAnswer } from '@/components/registration/questions/RegistrationQuestion';
import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';
import { useSubAnswer } from '../frame/useSubAnswer';
import { AnswerBar } from './AnswerBar';
import { isChoice } from './choices';
import { ProfileEditSubQuestionTypeSingleCheckbox } from './ProfileEditSubQuestionTypeSingleCheckbox';

/** A question with one answer of several. */
export function ProfileEditQuestionTypeRadio(editor: QuestionEditorProps) {
  const { question } = editor;
  const { field_name, answers } = question;
  // Passed as a function, so heldAnswer runs on the first render only and later renders don't undo
  // a new choice.
  const [answer, setAnswer] = useState(() => heldAnswer(question));
  const { subQuestion, subAnswer, setSubAnswer, subPairs } = useSubAnswer(question);
  // The sheet turns the pairs into one record: field a with 2 and sub-question b with 1 are saved
  // together as { a: 2, b: 1 }. Were a key to come twice, the later pair would win.
  return (
    <QuestionFrame
      {...editor}
      isList
      answer={() => [{ key: field_name, value: answer }, ...subPairs]}
    >
      {answers?.map(({ value, text_value }) => (
        <AnswerBar
          key={value ?? text_value}
          role="radio"
          testID={`profile_edit_answer_${field_name}_${value}`}
          text={text_value}
          isSelected={isChoice(value) && value === answer}
          onPress={() => isChoice(value) && setAnswer(value)}
        />
      ))}
      {subQuestion?.field_type === 'single-checkbox' && (
        <ProfileEditSubQuestionTypeSingleCheckbox
          question={subQuestion}
          givenAnswer={subAnswer}
          giveAnswer={setSubAnswer}
        />
      )}
    </QuestionFrame>
  );
}
