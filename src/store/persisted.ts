/*
 * Holds the reducers of the three persisted slices and the merge that brings stored records back
 * into them. A rehydrate action lays the stored record over the present state and then sets
 * rehydrateComplete, whatever the stored record said about it. Later changes arrive as key and
 * value pairs, which are copied onto the state without a check of their types.
 */
import type { Reducer } from 'redux';
import type { Action } from './actions';
import { generateUniqueCookieId } from './generateUniqueCookieId';
import {
  defaultPersisted,
  defaultPersistedCookie,
  defaultPersistedRate,
  defaultPostLoginData,
  type Persisted,
  type PersistedCookie,
  type PersistedRate,
} from './persistedRecords';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a stored value may take its default's place. A null default takes null or a record. */
function fits(value: unknown, fallback: unknown): boolean {
  // A null default doesn't tell which type is wanted, so text is accepted too;
  // slownessPossibility, for one, is null or a string.
  if (fallback === null) return value === null || isRecord(value) || typeof value === 'string';
  if (Array.isArray(fallback)) return Array.isArray(value);
  // typeof gives 'object' for null and for arrays, so both are ruled out before the types are
  // compared.
  return value !== null && !Array.isArray(value) && typeof value === typeof fallback;
}

/**
 * A stored record laid over the defaults: what is missing or of the wrong type keeps its default, at any
 * depth, and keys that the defaults lack are kept.
 */
export function layOver<Value extends object>(defaults: Value, stored: unknown): Value {
  if (!isRecord(stored)) return defaults;
  const merged = { ...defaults } as Record<string, unknown>;
  for (const [key, value] of Object.entries(stored)) {
    if (!Object.hasOwn(defaults, key)) {
      // Assigning to this key would change the prototype of the merged record instead of adding a
      // field.
      if (key !== '__proto__') merged[key] = value;
      continue;
    }
    const fallback = merged[key];
    if (!fits(value, fallback)) continue;
    // With defaults { a: 0, b: { c: 1 } } and a stored { a: 'x', b: { c: 2 } }, a stays 0 and b.c
    // becomes 2. Arrays are taken whole and their elements are not checked.
    merged[key] = isRecord(fallback) && isRecord(value) ? layOver(fallback, value) : value;
  }
  return merged as Value;
}

const change = <State extends object>(
  state: State,
  changes: readonly { key: PropertyKey; value: unknown }[],
): State => ({ ...state, ...Object.fromEntries(changes.map(({ key, value }) => [key, value])) });

export const persisted: Reducer<Persisted, Action> = (
  state = defaultPersisted(generateUniqueCookieId()),
  action,
) => {
  switch (action.type) {
    case 'RehydratePersistedStore':
      return { ...layOver(state, action.object), rehydrateComplete: true };
    case 'ChangePersistedValue':
      return change(state, action.object);
    case 'ClearStorage':
      return {
        ...state,
        jwt: '',
        postLoginData: defaultPostLoginData(),
        postLoginDataInSessionLaunch: defaultPostLoginData(),
        sessionLaunch: { ...state.sessionLaunch, lastSessionLaunchTime: 0 },
      };
    default:
      return state;
  }
};

export const persistedRate: Reducer<PersistedRate, Action> = (
  state = defaultPersistedRate(),
  action,
) => {
  switch (action.type) {
    case 'RehydratePersistedRateStore':
      return { ...layOver(state, action.object), rehydrateComplete: true };
    case 'ChangePersistedRateValue':
      return change(state, action.object);
    default:
      return state;
  }
};

export const persistedCookie: Reducer<PersistedCookie, Action> = (
  state = defaultPersistedCookie(),
  action,
) => {
  switch (action.type) {
    case 'RehydratePersistedCookieStore': {
      const restored = layOver(state, action.object);
      // layOver checks only that cookies is an array, so entries that are no record or have no
      // string key are dropped here.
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
