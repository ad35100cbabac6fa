/*
 * Keeps the cookie record in memory: a restored record is laid over the current one, and later
 * changes come as keys with values.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';
import { defaultPersistedCookie, type PersistedCookie } from '../persistedRecords';
import { change, isRecord, layOver } from '../storedRecord';

export const persistedCookie: Reducer<PersistedCookie, Action> = (
  state = defaultPersistedCookie(),
  action,
) => {
  switch (action.type) {
    case 'RehydratePersistedCookieStore': {
      const restored = layOver(state, action.object);
      // layOver checks that cookies is an array, not what it holds, so entries without a string
      // key are dropped here.
      const cookies = restored.cookies.filter(
        (cookie) => isRecord(cookie) && typeof cookie.key === 'string',
      );
      return { ...restored, cookies, rehydrateComplete: true };
    }
    case 'ChangePersistedCookieValue':
      return change(state, action.object);
    default:
      return state;
  }
};
