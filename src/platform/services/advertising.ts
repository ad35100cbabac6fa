import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { isIOS } from '../platform';

export type TrackingStatus = 'authorized' | 'unavailable' | 'not-determined' | 'denied';
export type AdvertisingInfo = { id: string; isLimited: boolean };

const unset = '00000000-0000-0000-0000-000000000000';

function read(): AdvertisingInfo {
  const id = getAdvertisingId();
  const isLimited = !id || id === unset;
  return { id: isLimited ? '' : id, isLimited };
}

/** Earlier, the iPhone shows no question, and the member counts as undecided. */
const whenInFront = (): Promise<void> =>
  new Promise((resolve) => {
    if (AppState.currentState === 'active') {
      resolve();
      return;
    }
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** The phone's advertising id and what the member allows. Only `askAndRead` ever shows a question. */
export const advertising = {
  async askAndRead(): Promise<AdvertisingInfo> {
    if (isIOS()) await whenInFront();
    if (isAvailable()) await requestTrackingPermissionsAsync();
    return read();
  },
  read: async (): Promise<AdvertisingInfo> => read(),
  async status(): Promise<TrackingStatus> {
    if (!isAvailable()) return 'unavailable';
    const { status } = await getTrackingPermissionsAsync();
    if (status === 'granted') return 'authorized';
    return status === 'undetermined' ? 'not-determined' : 'denied';
  },
};
