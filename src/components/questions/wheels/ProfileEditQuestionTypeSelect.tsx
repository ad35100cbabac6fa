/*
 * Edits a question with one answer on a wheel, and below it a sub-question as a checkbox or a
 * text. Both answers are kept here as state and go back together when the frame's button is
 * pressed, the main one first.
 */
import { useState } from 'react';
import { heldAnswer } from '@/components/registration/questions/RegistrationQuestion';
import { ProfileEditSubQuestionTypeSingleCheckbox } from '../choosing/ProfileEditSubQuestionTypeSingleCheckbox';
import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';
import { useSubAnswer } from '../frame/useSubAnswer';
import { ProfileEditSubQuestionTypeText } from '../writing/ProfileEditSubQuestionTypeText';
import { AnswerWheel } from './AnswerWheel';
import { answerShown } from './wheelRow';

/**
 * Looked up by field name; other fields get no unit. Only the shown text changes: "70" reads "70
 * kg", while the value goes back without it.
 */
const units = new Map([
  ['weight', ' kg'],
  ['height', ' cm'],
]);

/** A question with one answer of many. */
export function ProfileEditQuestionTypeSelect(editor: QuestionEditorProps) {
  const { question } = editor;
  const { field_name, question_text } = question;
  const answers = question.answers ?? [];
  // With nothing held this is the value of the row that shows, so the button gives that one even
  // if the wheel was never turned.
  const [answer, setAnswer] = useState(() => answerShown(answers, heldAnswer(question)));
  // A held sub-answer that is no string shows as an empty text, but goes back as it was until the
  // field reports a new one.
  const { subQuestion, subAnswer, setSubAnswer, subPairs } = useSubAnswer(question);
  return (
    <QuestionFrame {...editor} answer={() => [{ key: field_name, value: answer }, ...subPairs]}>
      <AnswerWheel
        testID={`profile_edit_wheel_${field_name}`}
        label={question_text ?? ''}
        answers={answers}
        answer={answer}
        onChange={setAnswer}
        unit={units.get(field_name)}
      />
      {subQuestion?.field_type === 'single-checkbox' && (
        <ProfileEditSubQuestionTypeSingleCheckbox
          question={subQuestion}
          givenAnswer={subAnswer}
          giveAnswer={setSubAnswer}
        />
      )}
      {subQuestion?.field_type === 'text' && (
        <ProfileEditSubQuestionTypeText
          question={subQuestion}
          givenAnswer={typeof subAnswer === 'string' ? subAnswer : ''}
          giveAnswer={setSubAnswer}
        />
      )}
    </QuestionFrame>
  );
}
