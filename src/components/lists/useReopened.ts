import { useEffect, useEffectEvent, useRef } from 'react';
import { type Params, useRoute } from '@/navigation/router';

/**
 * Runs when the screen is opened anew while it stands, from the tab bar or by a push message: who does that wants
 * to see what has come since. Going back to it is `useReturn`.
 */
export function useReopened(effect: (params: Params | undefined) => unknown): void {
  const { params } = useRoute();
  const known = useRef(params);
  const run = useEffectEvent((asked: Params | undefined) => {
    if (known.current === asked) return;
    known.current = asked;
    effect(asked);
  });
  useEffect(() => run(params), [params]);
}
