import type { AnswerValue } from '@/api/records';

/** Servers have sent rows that stand for nothing. */
export const isChoice = (value: AnswerValue | null | undefined): value is AnswerValue =>
  value !== undefined && value !== null;
