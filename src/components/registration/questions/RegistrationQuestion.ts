import type { AnswerValue, QuestionRecord } from '@/api/records';

type Parts = Omit<QuestionRecord, 'field_name' | 'field_type' | 'sub_question'>;

/** The server's description of one question. Whatever a question has no use for may be missing. */
export type RegistrationQuestion = { field_name: string; field_type: string } & {
  [Part in keyof Parts]?: Parts[Part] | null;
} & { sub_question?: RegistrationQuestion[] | null };

/** The member's answer as the server holds it. */
export const heldAnswer = (question: RegistrationQuestion | undefined): AnswerValue | undefined =>
  question?.pre_selected_answer?.[0] ?? undefined;
