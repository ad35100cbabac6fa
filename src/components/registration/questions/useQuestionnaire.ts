import { useEffect, useState } from 'react';
import { QuillhavenError } from '@/api/errors';
import { GetSession } from '@/member/sessionActions';
import { useStore } from '@/store/store';
import { createQuestionnaire } from './createQuestionnaire';
import { EmptyRegistrationQuestionState } from './RegistrationQuestionState';

/**
 * The session says which language the new member speaks, and no sign-up or unfinished login has to bring it.
 * Without it the questions come all the same.
 */
const learnLanguage = () =>
  GetSession(true).catch((failure: unknown) => {
    if (!(failure instanceof QuillhavenError)) throw failure;
  });

/** The questions of a registration, for as long as their page is there. */
export function useQuestionnaire(onEnd: () => void) {
  const [questionState, draw] = useState(EmptyRegistrationQuestionState);
  const [questionnaire] = useState(() => createQuestionnaire({ draw, onEnd }));
  // Draws the page anew once it is known.
  useStore(({ session }) => session.user_state.language);
  useEffect(() => {
    void learnLanguage();
    void questionnaire.start();
    return questionnaire.close;
  }, [questionnaire]);
  return { questionState, questionnaire };
}
