import type { AnswerValue } from '@/api/records';

/** Chosen and given up in turn; a new choice comes last. */
export const toggled = (chosen: AnswerValue[], value: AnswerValue): AnswerValue[] =>
  chosen.includes(value) ? chosen.filter((entry) => entry !== value) : [...chosen, value];
