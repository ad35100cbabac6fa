/*
 * Reads the browser's setting straight from one shared media query, and draws the component again
 * when it changes.
 */
import { useSyncExternalStore } from 'react';
import type * as phone from './reducedTransparency';

const media = matchMedia('(prefers-reduced-transparency: reduce)');

/**
 * Stands outside the hook to stay the same function: a new one at each render would make React
 * subscribe again.
 */
function subscribe(listener: () => void) {
  media.addEventListener('change', listener);
  return () => media.removeEventListener('change', listener);
}

export const useReducedTransparency: typeof phone.useReducedTransparency = () =>
  useSyncExternalStore(subscribe, () => media.matches);
