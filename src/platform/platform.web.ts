import type * as phone from './platform';
import { testControl } from './services/recorder';

/** The browser acts as a phone: as the one a test names, else as the one it runs on, else as Android. */
export const platformName: typeof phone.platformName = () =>
  testControl()?.platform ?? (/iPhone|iPad|iPod/.test(navigator.userAgent) ? 'ios' : 'android');
export const isIOS: typeof phone.isIOS = () => platformName() === 'ios';
export const isAndroid: typeof phone.isAndroid = () => platformName() === 'android';
export const osVersion: typeof phone.osVersion = () =>
  testControl()?.osVersion ?? (isIOS() ? '17.4' : '14');
export const isBrowser: typeof phone.isBrowser = () => true;
