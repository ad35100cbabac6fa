import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android';

export const platformName = (): PlatformName => (Platform.OS === 'ios' ? 'ios' : 'android');
export const isIOS = () => platformName() === 'ios';
export const isAndroid = () => platformName() === 'android';
/** The system's version as text, such as "17.4" or "14". */
export const osVersion = () => {
  const { Release } = Platform.constants as { Release?: string };
  return Release ?? String(Platform.Version);
};
/** True where the app runs in a browser, which has no store, no push and no native pickers. */
export const isBrowser = () => false;
