import { shareAsync } from 'expo-sharing';

/** Offers a picture to the other apps of the phone. Who closes the list has not failed. */
export const sharePicture = (address: string): Promise<void> =>
  shareAsync(address, { mimeType: 'image/png', UTI: 'public.png' });
