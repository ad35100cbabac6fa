import { type SecureKey, secureStorage } from '@/platform/storage/secureStorage';

const keys = ['authSessionId', 'authAccessToken', 'authRefreshToken'] as const;
/** Where older builds kept a login. */
export const olderKeys = ['sessionId', 'accessToken', 'identifier'];

/** The stored login, with which the next start logs in by itself; "" when there is none. */
export const readAccessToken = async (): Promise<string> =>
  (await secureStorage.get('authAccessToken').catch(() => null)) ?? '';

/** One change after another: a login that is being kept when its member leaves goes with them. */
let changing: Promise<unknown> = Promise.resolve();
function inTurn(change: () => Promise<void>): Promise<void> {
  const own = changing.then(change);
  changing = own.catch(() => {});
  return own;
}

/** Keeps what an answer carries; a token that it lacks stays as it was. */
export const storeTokens = (tokens: {
  access_token?: string;
  refresh_token?: string;
}): Promise<void> =>
  inTurn(async () => {
    await secureStorage.set('authSessionId', '');
    if (tokens.access_token) await secureStorage.set('authAccessToken', tokens.access_token);
    if (tokens.refresh_token) await secureStorage.set('authRefreshToken', tokens.refresh_token);
  });

/** An entry that can't be removed is emptied: its login would let the next start in. */
const removeEntry = (key: SecureKey) =>
  secureStorage.remove(key).catch(() => secureStorage.set(key, ''));

/** Tries every entry; fails with the first failure once all have been tried. */
export const removeStoredLogin = (): Promise<void> =>
  inTurn(async () => {
    const results = await Promise.allSettled(keys.map(removeEntry));
    const failed = results.find(({ status }) => status === 'rejected');
    if (failed?.status === 'rejected') throw failed.reason;
  });
