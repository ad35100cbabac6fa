import {
  initialize,
  pause,
  resume,
  setCustomUserId,
  setOnSessionStartedCallback,
  startNewSession,
} from '@microsoft/react-native-clarity';
import { isAndroid } from '../platform';
import { settings } from '../settings';
import { createPause } from './replayPause';

const on = () => isAndroid() && settings.clarityId !== '';

let isPaused = false;
/** What is asked before a session stands is lost, so it is asked again once it does. */
const follow = () => {
  if (on()) (isPaused ? pause() : resume()).catch(() => {});
};
const setPaused = (isWanted: boolean) => () => {
  isPaused = isWanted;
  follow();
};

/** Session replay, on Android only; without a project id it stays off. */
export const sessionReplay = {
  async start(): Promise<void> {
    if (!on()) return;
    setOnSessionStartedCallback(follow);
    initialize(settings.clarityId);
  },
  setUserId(id: string) {
    if (on()) setCustomUserId(id).catch(() => {});
  },
  /** Records nothing from now on, until what it gives is called. */
  pause: createPause(setPaused(true), setPaused(false)),
  /** What follows belongs to somebody else. */
  startAnew() {
    if (on()) startNewSession(follow);
  },
};
