import { draftTo } from '@/member/drafts';
import type { RegistrationQuestion } from './RegistrationQuestion';

/** Where a written answer waits until the server has it, whichever page asks for it. */
export const answerPlace = (fieldName: string) => `answer ${fieldName}`;

/** The question with the text that hasn't arrived, in the place of the one that the server holds. */
export function withWrittenAnswer(question: RegistrationQuestion): RegistrationQuestion {
  const text = draftTo(answerPlace(question.field_name));
  return text === '' ? question : { ...question, pre_selected_answer: [text] };
}
