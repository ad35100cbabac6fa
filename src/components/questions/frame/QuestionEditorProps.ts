import type { AnswerValue } from '@/api/records';
import type { RegistrationQuestion } from '@/components/registration/questions/RegistrationQuestion';

/** One question of the profile, with the answer that the server holds. */
export type QuestionDefinition = RegistrationQuestion;

/** What is saved under one name of the profile; without a value nothing is. */
export type AnswerPair = { key: string; value?: AnswerValue | AnswerValue[] };

/** What every editor of a question is given. It neither saves nor closes by itself. */
export type QuestionEditorProps = {
  question: QuestionDefinition;
  giveAnswer?: (answers: AnswerPair[]) => void;
  closeEditPanel?: () => void;
  /** The answer is on its way: until then it can't be changed or given again. */
  isSaving?: boolean;
};
