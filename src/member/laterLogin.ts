import { AppState } from 'react-native';
import { router } from '@/navigation/router';
import { onNetworkChange } from '@/platform/device/network';
import { GetUserId } from '@/store/session';

let turn = 0;
let stopWaiting = () => {};

/** Whoever comes in another way, or has left, needs no later try, nor its late answer. */
export function forgetLaterLogin(): void {
  turn += 1;
  stopWaiting();
}

/**
 * Begins a login or a sign-up. Gives whether its answer still counts: on a slow line the member may have come
 * in another way before it is there.
 */
export function beginEntry(): () => boolean {
  forgetLaterLogin();
  const memberId = GetUserId();
  return () => GetUserId() === memberId;
}

/** Whether one of the screens is in front at which members come in. */
export const isAtTheDoor = () =>
  router.isReady() && /^(Landing|Login)$/.test(router.currentRoute() ?? '');

const pauseBetweenTries = 12_000;
let isFormTouched = false;

/** Whoever types isn't taken away from it by a login that nobody asked for. */
export function noteTyping(): void {
  isFormTouched = true;
}

/**
 * A start without an answer leaves the member at the entry screens, with their login still stored. It is tried
 * again every few seconds, and whenever the network or the member comes back. Gives whether an answer still
 * counts.
 */
export function logInLater(logIn: () => Promise<void>): () => boolean {
  forgetLaterLogin();
  isFormTouched = false;
  const own = turn;
  const isWanted = () => own === turn && isAtTheDoor();
  let isTrying = false;
  const tryAgain = async () => {
    if (isTrying || !isWanted()) return;
    isTrying = true;
    await logIn();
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
  const timer = setInterval(() => {
    if (!isFormTouched && AppState.currentState !== 'background') void tryAgain();
  }, pauseBetweenTries);
  stopWaiting = () => {
    stopNetwork();
    appState.remove();
    clearInterval(timer);
  };
  return isWanted;
}
