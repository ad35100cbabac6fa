/*
 * Notes the start and the user's id for a test where `isAndroid` holds; elsewhere nothing is noted
 * and `start` resolves with undefined.
 */
import { isAndroid } from './platform';
import { askOutside } from './recorder';
import type * as phone from './sessionReplay';

export const sessionReplay: typeof phone.sessionReplay = {
  start: async () =>
    isAndroid() ? askOutside<string | undefined>('replay.start', [], undefined) : undefined,
  setUserId: (id) => {
    if (isAndroid()) askOutside('replay.setUserId', [id], undefined);
  },
};
