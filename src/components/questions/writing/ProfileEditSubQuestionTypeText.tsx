/*
 * Adapts the text input of the registration to a sub-question of the profile editors, turning what
 * it reports into a string.
 */
import { RegistrationQuestionTypeSingleText } from '@/components/registration/answers/RegistrationQuestionTypeSingleText';
import type { QuestionDefinition } from '../frame/QuestionEditorProps';

type Props = {
  question: QuestionDefinition;
  /**
   * Not kept here: the parent stores each text and passes it in again.
   */
  givenAnswer: string;
  giveAnswer: (text: string) => void;
};

/** Something more to write below a question. */
export const ProfileEditSubQuestionTypeText = ({ question, givenAnswer, giveAnswer }: Props) => (
  <RegistrationQuestionTypeSingleText
    subQuestion={question}
    answer={givenAnswer}
    answerSetter={(_, text) => giveAnswer(String(text))}
    isWaiting={false}
  />
);
