import type { AnswerValue } from '@/api/records';

type Rows = readonly { value: AnswerValue }[];

/** What stands for "nothing chosen yet". */
export const nothingChosen = -1;

/** The row on which a wheel starts; 7 and "7" are two values. */
export const startRow = (rows: Rows, value: AnswerValue | undefined): number =>
  Math.max(
    0,
    rows.findLastIndex((row) => row.value === value),
  );

/**
 * What a wheel stands for before it is turned: the answer that is held, also when it is in none of the rows,
 * and without one what the wheel shows.
 */
export const answerShown = (rows: Rows, value: AnswerValue | undefined): AnswerValue | undefined =>
  value === undefined || value === nothingChosen
    ? (rows[startRow(rows, value)]?.value ?? value)
    : value;
