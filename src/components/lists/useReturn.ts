import { useCallback, useEffectEvent, useRef } from 'react';
import { useFocusEffect } from '@/navigation/router';

/** Runs each time the member comes back to a screen, not when it opens: `useReturn(() => list.reload())`. */
export function useReturn(effect: () => unknown): void {
  const hasBeenThere = useRef(false);
  const run = useEffectEvent(() => {
    if (hasBeenThere.current) effect();
    hasBeenThere.current = true;
  });
  useFocusEffect(useCallback(() => run(), []));
}
