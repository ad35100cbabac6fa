import { AppState } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { onNetworkChange } from '@/platform/network';

let turn = 0;
let stopWaiting = () => {};

/** Whoever comes in another way, or has left, needs no later try, nor its late answer. */
export function forgetLaterLogin(): void {
  turn += 1;
  stopWaiting();
}

const isAtTheDoor = () =>
  navigationRef.isReady() && /^(Landing|Login)$/.test(navigationRef.getCurrentRoute()?.name ?? '');

/**
 * A start without an answer leaves the member at the entry screens, with their login still stored. It is tried
 * again whenever the network or the member comes back; `isWanted` says whether an answer still counts.
 */
export function logInLater(logIn: (isWanted: () => boolean) => Promise<void>): void {
  forgetLaterLogin();
  const own = turn;
  const isWanted = () => own === turn && isAtTheDoor();
  let isTrying = false;
  const tryAgain = async () => {
    if (isTrying || !isWanted()) return;
    isTrying = true;
    await logIn(isWanted);
    isTrying = false;
  };
  // The present state is told at once and is no change.
  let isFirst = true;
  const stopNetwork = onNetworkChange(({ isConnected }) => {
    if (isConnected && !isFirst) void tryAgain();
    isFirst = false;
  });
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'active') void tryAgain();
  });
  stopWaiting = () => {
    stopNetwork();
    appState.remove();
  };
}
