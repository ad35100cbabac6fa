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

async function ask(): Promise<void> {
  if (isIOS()) await whenInFront();
  if (isAvailable()) await requestTrackingPermissionsAsync();
}

/**
 * The phone's advertising id and what the member allows. Only the two that ask ever show a question. Reading
 * holds up all JavaScript on Android.
 */
export const advertising = {
  ask,
  async askAndRead(): Promise<AdvertisingInfo> {
    await ask();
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
