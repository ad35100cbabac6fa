import type { RegistrationQuestion } from '../questions/RegistrationQuestion';
import type { AnswerSetter, RegistrationAnswer } from '../questions/RegistrationQuestionState';

export type SubQuestionProps = {
  subQuestion: RegistrationQuestion;
  /** As the member has just answered it, or as the server holds it. */
  answer: RegistrationAnswer[string] | undefined;
  answerSetter: AnswerSetter;
  isWaiting: boolean;
};
