import { useEffect, useRef } from 'react';
import { QuillhavenError } from '@/api/errors';
import { GetSession } from '@/member/sessionActions';
import { useStore } from '@/store/store';

/**
 * The session says which language the new member speaks, and neither a sign-up nor an unfinished login has to
 * bring it. The questions don't wait for it; if it doesn't come, the next question asks again.
 */
export function useSessionLanguage(question: string | undefined): void {
  const isAskedFor = useRef(false);
  // Draws the page anew in that language.
  useStore(({ session }) => session.user_state.language);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question is another occasion.
  useEffect(() => {
    if (isAskedFor.current) return;
    isAskedFor.current = true;
    GetSession(true).catch((failure: unknown) => {
      isAskedFor.current = false;
      if (!(failure instanceof QuillhavenError)) throw failure;
    });
  }, [question]);
}
