import type { CharacterAnalysisQuestion } from '@/api/records';

type Question = CharacterAnalysisQuestion;
export type CharacterAnswer = Question['answer_value'];
type Answers = Readonly<Record<string, CharacterAnswer>>;

export type CharacterAnalysisQuestionState = {
  /** Also while a choice is being saved. */
  loading: boolean;
  /** As large as the count once every question has an answer. */
  currentQuestionIndex: number;
  questionCount: number;
  questionList: readonly Question[];
  /** By field name; the ones that have been given. */
  answers: Answers;
};

export const EmptyCharacterAnalysisQuestionState: CharacterAnalysisQuestionState = {
  loading: true,
  currentQuestionIndex: 0,
  questionCount: 1,
  questionList: [],
  answers: {},
};

/** The server sends the number 0 for an open question. */
export const extractAnswers = (list: readonly Question[]): Answers =>
  Object.fromEntries(
    list
      .filter(({ answer_value }) => (answer_value ?? 0) !== 0)
      .map(({ field_name, answer_value }) => [field_name, answer_value]),
  );

/** The first open question; behind the last one when there is none. */
export function getMinimumQuestionStep(list: readonly Question[]): number {
  const open = list.findIndex(({ answer_value }) => answer_value === 0);
  return open < 0 ? list.length : open;
}

/** The questionnaire where the member is to go on with it. */
export const withQuestions = (
  questionList: readonly Question[],
): CharacterAnalysisQuestionState => ({
  loading: false,
  currentQuestionIndex: getMinimumQuestionStep(questionList),
  questionCount: questionList.length,
  questionList,
  answers: extractAnswers(questionList),
});

/** The same after an answer has been saved. */
export const withAnswer = (
  { questionList }: CharacterAnalysisQuestionState,
  fieldName: string,
  value: CharacterAnswer,
) =>
  withQuestions(
    questionList.map((question) =>
      question.field_name === fieldName ? { ...question, answer_value: value } : question,
    ),
  );
