import type { RegistrationQuestion } from '../questions/RegistrationQuestion';
import type { RegistrationAnswer } from '../questions/RegistrationQuestionState';

/**
 * The age in whole years by the calendar, NaN while the date is incomplete. Servers count months from 0 or
 * from 1: what counts is the month's place among the rows to choose from. A day that its month lacks falls
 * into the next one.
 */
export function calculateAgeWithAnswer(
  answer: RegistrationAnswer,
  question: RegistrationQuestion,
  now = new Date(),
): number {
  const months = question.sub_question?.[0]?.answers ?? [];
  const month = months.findLastIndex(({ value }) => value === answer.birthday_month);
  const numberOf = (value: unknown) => (value === '' ? Number.NaN : Number(value));
  const day = numberOf(answer.birthday_day);
  const year = numberOf(answer.birthday_year);
  if (month < 0 || Number.isNaN(day) || Number.isNaN(year)) return Number.NaN;

  const birth = new Date(year, month, day);
  const birthday = new Date(now.getFullYear(), birth.getMonth(), birth.getDate());
  return now.getFullYear() - birth.getFullYear() - (now < birthday ? 1 : 0);
}
