import { changeDraft, draftArrived, draftTo } from '@/components/chat/conversation/outgoing';
import type { RegistrationQuestion } from './RegistrationQuestion';

/** Where a written answer waits until the server has it, whichever page asks for it. */
const placeOf = (fieldName: string) => `answer ${fieldName}`;

export const writtenAnswer = (fieldName: string) => draftTo(placeOf(fieldName));

/** Keeps the text over the end of the page, and of the app. */
export const keepAnswer = (fieldName: string, text: string) =>
  changeDraft(placeOf(fieldName), text);

export const answerArrived = (fieldName: string, text: string) =>
  draftArrived(placeOf(fieldName), text);

/** The question with the text that hasn't arrived, in the place of the one that the server holds. */
export function withWrittenAnswer(question: RegistrationQuestion): RegistrationQuestion {
  const text = writtenAnswer(question.field_name);
  return text === '' ? question : { ...question, pre_selected_answer: [text] };
}
