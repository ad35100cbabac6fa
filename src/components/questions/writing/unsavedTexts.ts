import { GetUserId } from '@/store/session';
import type { AnswerPair, QuestionDefinition } from '../frame/QuestionEditorProps';

/** What members wrote and saved, but the server never got, after they had closed the sheet. */
const texts = new Map<string, string>();

const isWritten = ({ field_type }: QuestionDefinition) => ['text', 'textarea'].includes(field_type);
const keyOf = ({ field_name }: QuestionDefinition) => `${GetUserId()} ${field_name}`;

/** Call it before the answer is sent; what it gives keeps the text for the next time. */
export function textKeeper(question: QuestionDefinition, [answer]: AnswerPair[]): () => void {
  const key = keyOf(question);
  return () => {
    if (isWritten(question) && typeof answer?.value === 'string') texts.set(key, answer.value);
  };
}

/** The question with the text that didn't arrive, in the place of the one that the server holds. */
export function withUnsavedText(question: QuestionDefinition): QuestionDefinition {
  const key = keyOf(question);
  const text = texts.get(key);
  texts.delete(key);
  return text === undefined ? question : { ...question, pre_selected_answer: [text] };
}
