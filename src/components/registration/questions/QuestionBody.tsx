/*
 * Picks the components that answer a question by looking up its type in two tables, one for the
 * question itself and one for the questions that belong to it. All of them report through the same
 * answerSetter, so the main answer and the sub-answers end up in one record by field name. Which
 * sub-questions appear, and what each holds, is decided by the rules in questionRules from the
 * current state.
 */
import type { ComponentType } from 'react';
import { RegistrationQuestionTypeMultiSelect } from '../answers/RegistrationQuestionTypeMultiSelect';
import { RegistrationQuestionTypeRadio } from '../answers/RegistrationQuestionTypeRadio';
import { RegistrationQuestionTypeSingleCheckbox } from '../answers/RegistrationQuestionTypeSingleCheckbox';
import { RegistrationQuestionTypeSingleText } from '../answers/RegistrationQuestionTypeSingleText';
import { RegistrationQuestionTypeText } from '../answers/RegistrationQuestionTypeText';
import { RegistrationQuestionTypeTextarea } from '../answers/RegistrationQuestionTypeTextarea';
import type { SubQuestionProps } from '../answers/SubQuestionProps';
import { RegistrationQuestionTypeBirthday } from '../birthday/RegistrationQuestionTypeBirthday';
import { RegistrationQuestionTypeSelect } from '../selects/RegistrationQuestionTypeSelect';
import { RegistrationQuestionTypeSelectDistrict } from '../selects/RegistrationQuestionTypeSelectDistrict';
import { shownSubQuestions, subAnswer } from './questionRules';
import type { QuestionProps } from './RegistrationQuestionState';

/**
 * Several types may share a component, as the three radio types do; it gets the whole state and
 * can tell them apart by the question's field_type. A new type from the server needs an entry here
 * to be drawn.
 */
const mainTypes = new Map<string, ComponentType<QuestionProps>>([
  ['text', RegistrationQuestionTypeText],
  ['password', RegistrationQuestionTypeText],
  ['textarea', RegistrationQuestionTypeTextarea],
  ['radio', RegistrationQuestionTypeRadio],
  ['radio-full', RegistrationQuestionTypeRadio],
  ['radio-gender', RegistrationQuestionTypeRadio],
  ['multi-checkbox', RegistrationQuestionTypeMultiSelect],
  ['select', RegistrationQuestionTypeSelect],
  ['select-district', RegistrationQuestionTypeSelectDistrict],
  ['birthday', RegistrationQuestionTypeBirthday],
]);
/**
 * A separate table, since sub-questions take other props: their own question and answer instead of
 * the whole state. The type text therefore leads to a different component here than above.
 */
const subTypes = new Map<string, ComponentType<SubQuestionProps>>([
  ['single-checkbox', RegistrationQuestionTypeSingleCheckbox],
  ['text', RegistrationQuestionTypeSingleText],
]);

/** What answers the question, by its type, and the questions that belong to it. */
export function QuestionBody({ questionState, answerSetter }: QuestionProps) {
  const { question, answer, isWaiting } = questionState;
  // Before the first question has arrived there is no type to look up.
  if (!question) return null;
  const Main = mainTypes.get(question.field_type);
  // An unknown type gives undefined, which React draws as nothing; its sub-questions are still
  // shown.
  const main = Main && <Main questionState={questionState} answerSetter={answerSetter} />;
  // The other parts of a date are wheels of its own.
  if (question.field_type === 'birthday') return main;
  return (
    <>
      {main}
      {shownSubQuestions(questionState).map((subQuestion) => {
        // Looked up for each sub-question by its own type, so one page can mix checkboxes and text
        // fields. An unknown type is left out without affecting its neighbours.
        const Sub = subTypes.get(subQuestion.field_type);
        return (
          Sub && (
            <Sub
              key={subQuestion.field_name}
              subQuestion={subQuestion}
              answer={subAnswer(answer, subQuestion)}
              answerSetter={answerSetter}
              isWaiting={isWaiting}
            />
          )
        );
      })}
    </>
  );
}
