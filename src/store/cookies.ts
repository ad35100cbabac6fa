/*
 * Keeps named values with an expiry date in the persistedCookie slice. Each change reads the
 * present list, builds a new one and dispatches it whole; nothing is cached here. Expired entries
 * stay readable until removeExpired is called.
 */
import type { Cookie } from './persistedRecords';
import { store } from './store';
import { timeUnitLength } from './time';

const save = (cookies: Cookie[]) =>
  store.dispatch({
    type: 'ChangePersistedCookieValue',
    object: [{ key: 'cookies', value: cookies }],
  });

const all = () => store.getState().persistedCookie.cookies;

/**
 * A date that came back from JSON is a string, so it is parsed again. One that can't be parsed
 * gives NaN, which is never below the present time, so its cookie is kept.
 */
const isExpired = ({ expireDate }: Cookie) => new Date(expireDate).getTime() < Date.now();

/** Small named values that the app keeps for a while. Reading does not look at the expiry. */
export const CookieStore = {
  generateExpireDate: (amount: number, unit: string) =>
    new Date(Date.now() + amount * timeUnitLength(unit)),
  // An existing key keeps its value and date unless overwrite is true.
  set(key: string, value: unknown, expireDate: Date, overwrite = false) {
    const cookies = all();
    if (!cookies.some((cookie) => cookie.key === key)) {
      save([...cookies, { key, value, expireDate }]);
      return;
    }
    save(
      cookies.map((cookie) =>
        overwrite && cookie.key === key ? { ...cookie, value, expireDate } : cookie,
      ),
    );
  },
  get: (key: string): unknown => CookieStore.getObject(key)?.value,
  getObject: (key: string): Cookie | undefined => all().findLast((cookie) => cookie.key === key),
  getAll: all,
  remove: (key: string) => save(all().filter((cookie) => cookie.key !== key)),
  removeExpired: () => save(all().filter((cookie) => !isExpired(cookie))),
  clearAll: () => save([]),
};
