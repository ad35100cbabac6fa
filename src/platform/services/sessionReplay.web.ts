import { isAndroid } from '../platform';
import { askOutside } from './recorder';
import type * as phone from './sessionReplay';

export const sessionReplay: typeof phone.sessionReplay = {
  start: async () => {
    if (isAndroid()) askOutside('replay.start', [], undefined);
  },
  setUserId: (id) => {
    if (isAndroid()) askOutside('replay.setUserId', [id], undefined);
  },
};
