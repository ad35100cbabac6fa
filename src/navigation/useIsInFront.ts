import { useCallback, useRef } from 'react';
import { useFocusEffect } from './router';

/** Tells whether the screen is still in front when an answer comes: `if (isInFront()) NavigateToSwipe();` */
export function useIsInFront(): () => boolean {
  const isInFront = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      return () => {
        isInFront.current = false;
      };
    }, []),
  );
  return useCallback(() => isInFront.current, []);
}
