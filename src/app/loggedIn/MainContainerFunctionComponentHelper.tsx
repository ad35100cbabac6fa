/*
 * Listens to the app's state for as long as it is mounted, and lets screenChange judge each step
 * from the previous state to the next.
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { api } from '@/api/api';
import { IsUserHasSession } from '@/store/session';
import { AfterScreenVisibleHandler } from './AfterScreenVisibleHandler';
import { screenChange } from './screenChange';

/**
 * A report that fails is dropped, without an unhandled rejection.
 */
const ignore = () => {};

/** Tells the server whenever the app comes to the foreground or leaves it; draws nothing. */
export function MainContainerFunctionComponentHelper() {
  useEffect(() => {
    // An empty string counts as neither away nor active, so a first change from it tells nothing.
    let state: string = AppState.currentState ?? '';
    const subscription = AppState.addEventListener('change', (next) => {
      const change = screenChange(state, next);
      state = next;
      if (change === 'visible') {
        if (IsUserHasSession()) api.screen.put.MeScreenVisible().catch(ignore);
        AfterScreenVisibleHandler();
      } else if (change === 'hidden' && IsUserHasSession()) {
        api.screen.put.MeScreenHidden().catch(ignore);
      }
    });
    return () => subscription.remove();
  }, []);
  return null;
}
