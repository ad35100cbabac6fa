import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

export type TrackingStatus = 'authorized' | 'unavailable' | 'not-determined' | 'denied';
export type AdvertisingInfo = { id: string; isLimited: boolean };

const unset = '00000000-0000-0000-0000-000000000000';

function read(): AdvertisingInfo {
  const id = getAdvertisingId();
  const isLimited = !id || id === unset;
  return { id: isLimited ? '' : id, isLimited };
}

/** The phone's advertising id and what the member allows. Only `askAndRead` ever shows a question. */
export const advertising = {
  async askAndRead(): Promise<AdvertisingInfo> {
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
