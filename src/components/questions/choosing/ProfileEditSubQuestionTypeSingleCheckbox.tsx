/*
 * Fits the checkbox from the registration to the profile's questions: its answerSetter passes two
 * arguments, of which only the second, the value, goes on to giveAnswer.
 */
import type { AnswerValue } from '@/api/records';
import { RegistrationQuestionTypeSingleCheckbox } from '@/components/registration/answers/RegistrationQuestionTypeSingleCheckbox';
import type { QuestionDefinition } from '../frame/QuestionEditorProps';

type Props = {
  question: QuestionDefinition;
  /** On for the number 1 alone. */
  givenAnswer?: AnswerValue;
  /**
   * Has to keep the value and pass it back as givenAnswer, since no state is held here.
   */
  giveAnswer: (value: AnswerValue) => void;
};

/** Something more to switch on below a question. */
export const ProfileEditSubQuestionTypeSingleCheckbox = ({
  question,
  givenAnswer,
  giveAnswer,
}: Props) => (
  <RegistrationQuestionTypeSingleCheckbox
    subQuestion={question}
    answer={givenAnswer}
    answerSetter={(_, value) => giveAnswer(value)}
    isWaiting={false}
  />
);
