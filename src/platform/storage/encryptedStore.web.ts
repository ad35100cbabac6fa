/*
 * Keeps entries in `localStorage`: key `b` of store `a` lies under `a.b`, and a missing one reads
 * as empty text.
 */
import type * as phone from './encryptedStore';

export const openEncryptedStore: typeof phone.openEncryptedStore = (id) => ({
  get: (key) => localStorage.getItem(`${id}.${key}`) ?? '',
  set: (key, value) => localStorage.setItem(`${id}.${key}`, value),
});
