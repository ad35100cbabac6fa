import { useEffect, useState } from 'react';
import { createQuestionnaire } from './createQuestionnaire';
import { EmptyRegistrationQuestionState } from './RegistrationQuestionState';

/** The questions of a registration, for as long as their page is there. */
export function useQuestionnaire(onEnd: () => void) {
  const [questionState, draw] = useState(EmptyRegistrationQuestionState);
  const [questionnaire] = useState(() => createQuestionnaire({ draw, onEnd }));
  useEffect(() => {
    void questionnaire.start();
    return questionnaire.close;
  }, [questionnaire]);
  return { questionState, questionnaire };
}
