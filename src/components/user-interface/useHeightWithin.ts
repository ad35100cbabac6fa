import { useSyncExternalStore } from 'react';
import { onWindowChange, windowSize } from '@/platform/screen/windowSize';
import { useSafeArea } from '@/store/useSafeArea';

const readHeight = () => Math.floor(windowSize().height);

/** The height that the phone's own bars and the app's surroundings leave of the window. */
export function useHeightWithin(surroundings: number): number {
  const { top, bottom } = useSafeArea();
  return useSyncExternalStore(onWindowChange, readHeight) - top - bottom - surroundings;
}
