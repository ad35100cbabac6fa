import type { AnswerValue } from '@/api/records';
import type { RegistrationQuestion } from './RegistrationQuestion';

/** What the member answers on one page, by field name. */
export type RegistrationAnswer = Record<string, AnswerValue | AnswerValue[]>;

/** What every step of the registration shows. */
export type RegistrationQuestionState = {
  /** null until it has arrived. */
  question: RegistrationQuestion | null;
  progressPercent: number;
  answer: RegistrationAnswer;
  /** What the last call failed with; "" when it didn't. */
  errorMessage: string;
  /** The failure itself, for a page that has no question to show. */
  error?: unknown;
  /** A call is on its way: the question takes no answer meanwhile. */
  isWaiting: boolean;
};

export type AnswerSetter = (fieldName: string, value: AnswerValue) => void;

/** What a component that answers a question is given. */
export type QuestionProps = {
  questionState: RegistrationQuestionState;
  answerSetter: AnswerSetter;
};

export const EmptyRegistrationQuestionState: RegistrationQuestionState = {
  question: null,
  progressPercent: 0,
  answer: {},
  errorMessage: '',
  isWaiting: true,
};
