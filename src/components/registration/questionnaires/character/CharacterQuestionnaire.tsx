/*
 * Holds the state of the character questionnaire and draws progress, question and footer from it.
 * A choice goes from the question through setAnswer to the server, and only a saved one enters
 * questionList, from which withAnswer works out the next position. With an empty list the success
 * page shows at once, since index 0 has then reached the count of 0.
 */
import { useState } from 'react';
import { api } from '@/api/api';
import type { CharacterAnalysisQuestion as Question } from '@/api/records';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { CharacterAnalysisFooter } from './CharacterAnalysisFooter';
import { CharacterAnalysisProgress } from './CharacterAnalysisProgress';
import { CharacterAnalysisQuestion } from './CharacterAnalysisQuestion';
import { type CharacterAnswer, withAnswer, withQuestions } from './CharacterAnalysisQuestionState';
import { CharacterAnalysisSuccessPage } from './CharacterAnalysisSuccessPage';

/** Each choice is saved at once, so that the member can go on another day. */
export function CharacterQuestionnaire({ questions }: { questions: readonly Question[] }) {
  const [state, setState] = useState(() => withQuestions(questions));
  const { run } = useOneRequest();

  const setAnswer = (fieldName: string, value: CharacterAnswer) =>
    run(fieldName, async () => {
      const answers = { ...state.answers, [fieldName]: value };
      setState({ ...state, loading: true, answers });
      try {
        await api.user.put.Me(answers);
      } catch (failure) {
        // Takes back both the loading mark and the unsaved choice; the error still goes on to run.
        setState(state);
        throw failure;
      }
      // Leads to the first open question, not simply to the next: after stepping back from index 2
      // to change the first answer, the member lands on index 2 again.
      setState(withAnswer(state, fieldName, value));
    });
  const prevQuestion = () =>
    setState({ ...state, currentQuestionIndex: state.currentQuestionIndex - 1 });

  return (
    <>
      <CharacterAnalysisProgress questionState={state} />
      {state.currentQuestionIndex >= state.questionCount ? (
        <CharacterAnalysisSuccessPage />
      ) : (
        <CharacterAnalysisQuestion questionState={state} setAnswer={setAnswer} />
      )}
      <CharacterAnalysisFooter questionState={state} prevQuestion={prevQuestion} />
    </>
  );
}
