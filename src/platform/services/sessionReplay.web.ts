/*
 * Notes session replay calls for a test, and only where `isAndroid` holds. Pausing runs through
 * the same `createPause` as on the phone, so `replay.resume` is noted one second after the last
 * wish for a pause has ended.
 */
import { isAndroid } from '../platform';
import { askOutside } from './recorder';
import { createPause } from './replayPause';
import type * as phone from './sessionReplay';

const tell =
  (call: string) =>
  (...details: string[]) => {
    if (isAndroid()) askOutside(`replay.${call}`, details, undefined);
  };

export const sessionReplay: typeof phone.sessionReplay = {
  start: async () => tell('start')(),
  setUserId: tell('setUserId'),
  pause: createPause(tell('pause'), tell('resume')),
  startAnew: tell('startAnew'),
};
