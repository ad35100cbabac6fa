import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useFocusEffect } from '@/navigation/router';
import { useIsInFront } from '@/navigation/useIsInFront';

const longAbsence = 15 * 60_000;

/**
 * Runs when the member comes back to the app after a quarter of an hour: at once, or as soon as they see the screen
 * again.
 */
export function useLongAbsence(effect: () => unknown): void {
  const isInFront = useIsInFront();
  const isDue = useRef(false);
  const run = useEffectEvent(() => {
    if (!isDue.current || !isInFront()) return;
    isDue.current = false;
    effect();
  });
  useEffect(() => {
    let leftAt = Number.POSITIVE_INFINITY;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (Date.now() - leftAt >= longAbsence) isDue.current = true;
      leftAt = Number.POSITIVE_INFINITY;
      run();
    });
    return () => subscription.remove();
  }, []);
  useFocusEffect(useCallback(() => run(), []));
}
