import type { AnswerValue } from '@/api/records';

/** Servers have sent rows that stand for nothing. */
export const isChoice = (value: AnswerValue | null | undefined): value is AnswerValue =>
  value !== undefined && value !== null;

/** Chosen and given up in turn; a new choice comes last. */
export const toggled = (chosen: AnswerValue[], value: AnswerValue): AnswerValue[] =>
  chosen.includes(value) ? chosen.filter((entry) => entry !== value) : [...chosen, value];
