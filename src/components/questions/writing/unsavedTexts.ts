import { GetUserId } from '@/store/session';
import type { QuestionDefinition } from '../frame/QuestionEditorProps';

/** What members have written and the server doesn't hold: it waits until the question is asked again. */
const texts = new Map<string, string>();

const keyOf = ({ field_name }: QuestionDefinition) => `${GetUserId()} ${field_name}`;

export const keepText = (question: QuestionDefinition, text: string) =>
  void texts.set(keyOf(question), text);

export const forgetText = (question: QuestionDefinition) => void texts.delete(keyOf(question));

/** The question with the text that was kept, in the place of the one that the server holds. */
export function withUnsavedText(question: QuestionDefinition): QuestionDefinition {
  const text = texts.get(keyOf(question));
  return text === undefined ? question : { ...question, pre_selected_answer: [text] };
}
