import { Networking } from 'react-native';

// React Native exports it; its types leave it out.
declare module 'react-native' {
  export const Networking: { clearCookies: (done: (hadAny: boolean) => void) => void };
}

/** Removes what servers have left in the phone's own store of cookies. */
export const clearHttpCookies = (): Promise<unknown> => new Promise(Networking.clearCookies);
