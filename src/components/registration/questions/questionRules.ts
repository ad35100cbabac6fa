import type { AnswerValue } from '@/api/records';
import { EVVGenericButtonStyle } from '@/components/user-interface/VVGenericButton';
import { calculateAgeWithAnswer } from '../birthday/calculateAgeWithAnswer';
import { heldAnswer, type RegistrationQuestion } from './RegistrationQuestion';
import type { RegistrationAnswer, RegistrationQuestionState } from './RegistrationQuestionState';
import { toggled } from './toggled';

export const otherOccupation = 9999;
const isOpen = (value: unknown): value is undefined | null | '' =>
  value === undefined || value === null || value === '';

/** The answers a question starts with: what the server holds, and for a date otherwise what its wheels show. */
function firstAnswers(question: RegistrationQuestion): RegistrationAnswer {
  if (question.field_type === 'multi-checkbox') {
    return { [question.field_name]: question.pre_selected_answer ?? [] };
  }
  if (question.field_type === 'birthday') {
    const wheels = [question, ...(question.sub_question ?? []).slice(0, 2)];
    return Object.fromEntries(
      wheels.map((wheel) => {
        const held = heldAnswer(wheel);
        return [wheel.field_name, isOpen(held) ? (wheel.answers?.[0]?.value ?? '') : held];
      }),
    );
  }
  return { [question.field_name]: heldAnswer(question) ?? '' };
}

export const stateWith = (
  question: RegistrationQuestion,
  progressPercent = 0,
): RegistrationQuestionState => ({
  question,
  progressPercent,
  answer: firstAnswers(question),
  errorMessage: '',
  isWaiting: false,
});

/** The answers with one more: what can be chosen several times is chosen and given up in turn. */
export function answerWith(
  question: RegistrationQuestion,
  answer: RegistrationAnswer,
  fieldName: string,
  value: AnswerValue,
): RegistrationAnswer {
  if (question.field_type !== 'multi-checkbox' || fieldName !== question.field_name) {
    return { ...answer, [fieldName]: value };
  }
  const chosen = [answer[fieldName] ?? []].flat();
  return { ...answer, [fieldName]: toggled(chosen, value) };
}

/** A single choice is the whole answer: nobody has to press another button. */
export const goesOnByItself = ({ field_type, sub_question }: RegistrationQuestion) =>
  (field_type === 'radio' || field_type === 'radio-full') && sub_question?.length === 0;

const wantsOccupationDetail = (answer: RegistrationAnswer) =>
  answer.occupation_id === otherOccupation;

/** The questions below the main one, as far as the answers ask for them. */
export const shownSubQuestions = ({ question, answer }: RegistrationQuestionState) =>
  (question?.sub_question ?? []).filter(
    ({ field_name }) => field_name !== 'occupation_detail' || wantsOccupationDetail(answer),
  );

/** What a sub-question shows: what was answered on this page, or else what the server holds. */
export const subAnswer = (answer: RegistrationAnswer, subQuestion: RegistrationQuestion) =>
  answer[subQuestion.field_name] ?? heldAnswer(subQuestion);

function lacksOccupationDetail({ question, answer }: RegistrationQuestionState): boolean {
  if (question?.field_name !== 'occupation_id' || !wantsOccupationDetail(answer)) return false;
  const detail = question.sub_question?.find(
    ({ field_name }) => field_name === 'occupation_detail',
  );
  return isOpen(detail ? subAnswer(answer, detail) : answer.occupation_detail);
}

function isAnswered(state: RegistrationQuestionState, question: RegistrationQuestion): boolean {
  const { field_name, field_type } = question;
  const value = state.answer[field_name];
  switch (field_type) {
    case 'text':
    case 'password':
      return value !== '' || field_name === 'last_school_name';
    case 'birthday':
      // An incomplete date has no age.
      return calculateAgeWithAnswer(state.answer, question) >= 18;
    case 'select':
    case 'select-district':
    case 'radio':
    case 'radio-full':
      if (lacksOccupationDetail(state)) return false;
      return !isOpen(value) && (value !== -1 || field_name === 'minimum_education_requirement');
    default:
      return true;
  }
}

/** The look of the continue button; it acts only in its primary style. */
export function continueButtonStyle(state: RegistrationQuestionState): EVVGenericButtonStyle {
  if (state.isWaiting) return EVVGenericButtonStyle.loading;
  // Without a question it asks for the first one again.
  return !state.question || isAnswered(state, state.question)
    ? EVVGenericButtonStyle.primary
    : EVVGenericButtonStyle.disabled;
}
