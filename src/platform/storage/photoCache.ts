import { Image } from 'expo-image';

/** Removes the photos that the phone keeps of what was looked at. */
export const clearPhotoCache = (): Promise<unknown> =>
  Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
