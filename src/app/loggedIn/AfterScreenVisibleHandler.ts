import { CheckNotificationPermissions } from '@/member/pushPermission';
import { store } from '@/store/store';

/** Runs the checks that wait for the member's return to the app, such as after the system's settings. */
export function AfterScreenVisibleHandler(): void {
  const waiting = store.getState().functions.functionsToCallAfterScreenVisible;
  if (waiting.length === 0) return;
  for (const name of waiting) {
    if (name === 'CheckNotificationPermission') void CheckNotificationPermissions();
  }
  store.dispatch({ type: 'ClearFunctionsToCallAfterScreenVisible' });
}
