/*
 * Checks calculateAgeWithAnswer around birthdays, with months counted from 0 and from 1, with days
 * that a month lacks and with incomplete dates. Each row passes its own present moment, so the
 * results do not depend on the day of the run.
 */
import type { AnswerValue } from '@/api/records';
import { calculateAgeWithAnswer } from './calculateAgeWithAnswer';

/** A question whose months begin with this number. */
const countedFrom = (first: number) => ({
  field_name: 'birthday_day',
  field_type: 'birthday',
  sub_question: [
    {
      field_name: 'birthday_month',
      field_type: 'select',
      answers: Array.from({ length: 12 }, (_, month) => ({
        value: first + month,
        text_value: '',
        image_keyword: '',
      })),
    },
  ],
});

// The times carry no zone and are therefore local, like the dates that the function builds. Month
// 5 counted from 0 and month 6 counted from 1 are both the sixth row, June.
test.each<[AnswerValue, AnswerValue, AnswerValue, number, string, number]>([
  // day, month, year, the first month's number, today, age
  [14, 5, 2008, 0, '2026-06-14T00:00', 18],
  [15, 5, 2008, 0, '2026-06-14T23:59', 17],
  [14, 6, 2008, 1, '2026-06-14T00:00', 18],
  ['14', 5, '2008', 0, '2026-06-14T12:00', 18],
  // 31 June is 1 July.
  [31, 5, 2008, 0, '2026-06-30T12:00', 17],
  [31, 5, 2008, 0, '2026-07-01T12:00', 18],
  [29, 1, 2008, 0, '2026-02-28T12:00', 17],
  [29, 1, 2008, 0, '2026-03-01T12:00', 18],
  [14, 5, '', 0, '2026-06-14T12:00', Number.NaN],
  [14, 77, 2008, 0, '2026-06-14T12:00', Number.NaN],
])('born %s/%s/%s, months from %i, on %s: %d', (day, month, year, first, today, age) => {
  const answer = { birthday_day: day, birthday_month: month, birthday_year: year };
  // toBe compares with Object.is, so an expected NaN matches NaN.
  expect(calculateAgeWithAnswer(answer, countedFrom(first), new Date(today))).toBe(age);
});
