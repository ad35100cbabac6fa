/*
 * Answers the advertising calls in a browser through askOutside, handing along what fits a device
 * without an advertising id: an empty id, limited tracking and the status 'unavailable'.
 */
import type * as phone from './advertising';
import { askOutside } from './recorder';

const none: phone.AdvertisingInfo = { id: '', isLimited: true };

export const advertising: typeof phone.advertising = {
  ask: async () => askOutside('advertising.ask', [], undefined),
  askAndRead: async () => askOutside('advertising.askAndRead', [], none),
  read: async () => askOutside('advertising.read', [], none),
  status: async () => askOutside<phone.TrackingStatus>('advertising.status', [], 'unavailable'),
};
