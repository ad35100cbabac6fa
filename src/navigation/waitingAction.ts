import type { WaitingAction } from '@/store/slices/temporaryAppState';
import { dispatchWithPromise, store } from '@/store/store';
import { isLoggedInAreaOpen, isLoggedInAreaReady } from './openRoutes';

const firstScreenPause = 1000;
const loadingPause = 200;

export function SetInitialURLWaitingAction(action: WaitingAction | undefined): void {
  void dispatchWithPromise({ type: 'SetInitialURLWaitingAction', object: action });
}

/**
 * Runs the navigation of a link that had to wait, a second after the first screen was asked for. One that
 * leads into the logged-in area goes on waiting until a login has opened that area.
 */
export function ExecuteAndClearInitialURLWaitingAction(pause = firstScreenPause): void {
  const waiting = store.getState().temporaryAppState.initialURLWaitingAction;
  if (!waiting) return;
  setTimeout(() => {
    if (store.getState().temporaryAppState.initialURLWaitingAction !== waiting) return;
    if (waiting.needsLogin && !isLoggedInAreaReady()) {
      if (isLoggedInAreaOpen()) ExecuteAndClearInitialURLWaitingAction(loadingPause);
      return;
    }
    SetInitialURLWaitingAction(undefined);
    waiting.run();
  }, pause);
}
