/*
 * Checks on which row a wheel starts and which answer it stands for before it is turned.
 */
import type { AnswerValue } from '@/api/records';
import { answerShown, startRow } from './wheelRow';

/**
 * The value 7 is there twice, to show that the last match wins, and "7" once, to show that types
 * count.
 */
const rows = [{ value: 5 }, { value: 7 }, { value: '7' }, { value: 7 }];

test.each<[held: AnswerValue | undefined, row: number, answer: AnswerValue]>([
  [7, 3, 7],
  ['7', 2, '7'],
  ['5', 0, '5'],
  [99, 0, 99],
  [undefined, 0, 5],
  [-1, 0, 5],
])('with %j held the wheel starts on row %i and stands for %j', (held, row, answer) => {
  expect([startRow(rows, held), answerShown(rows, held)]).toEqual([row, answer]);
});

test('a placeholder among the rows stays one, and without rows nothing is chosen', () => {
  expect(answerShown([{ value: 3 }, { value: -1 }], -1)).toBe(-1);
  expect(answerShown([], undefined)).toBeUndefined();
});
