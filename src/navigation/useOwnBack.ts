import { useCallback, useEffectEvent } from 'react';
import { onSystemBack } from '@/platform/screen/systemBack';
import { useFocusEffect } from './router';

/** While `isOn` and the screen is in front, the system's back does this in place of leaving it. */
export function useOwnBack(isOn: boolean, goBack: () => void): void {
  const back = useEffectEvent(goBack);
  useFocusEffect(
    useCallback(() => {
      if (!isOn) return;
      return onSystemBack(() => {
        back();
        return true;
      });
    }, [isOn]),
  );
}
