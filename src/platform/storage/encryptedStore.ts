import { createMMKV } from 'react-native-mmkv';

export type EncryptedStore = {
  get: (key: string) => string;
  set: (key: string, value: string) => void;
};

/** A small encrypted store that answers at once; fails when the phone can't open it. */
export function openEncryptedStore(id: string, encryptionKey: string): EncryptedStore {
  const store = createMMKV({ id, encryptionKey });
  return {
    get: (key) => store.getString(key) ?? '',
    set: (key, value) => store.set(key, value),
  };
}
