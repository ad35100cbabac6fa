import * as SecureStore from 'expo-secure-store';

/** Every entry is named here: the system can't list them, and clearing has to find them all. */
const keys = [
  'jwt',
  'authSessionId',
  'authAccessToken',
  'authRefreshToken',
  'drafts',
  'untoldLogout',
] as const;
export type SecureKey = (typeof keys)[number];

/** The device's encrypted storage, for logins and tokens. */
export const secureStorage = {
  get: (key: SecureKey): Promise<string | null> => SecureStore.getItemAsync(key),
  set: (key: SecureKey, value: string): Promise<void> => SecureStore.setItemAsync(key, value),
  remove: (key: SecureKey): Promise<void> => SecureStore.deleteItemAsync(key),
  async clear(): Promise<void> {
    await Promise.all(keys.map((key) => SecureStore.deleteItemAsync(key)));
  },
  /** An iPhone keeps the entries of an app that is deleted, and would let in whoever installs it next. */
  forgetEarlierInstall: (): Promise<void> => secureStorage.clear(),
};
