/*
 * Reduces the main persisted slice: a restore lays the stored record over the present state, and
 * later changes are copied in by key.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';
import { generateUniqueCookieId } from '../generateUniqueCookieId';
import { defaultPersisted, defaultPostLoginData, type Persisted } from '../persistedRecords';
import { change, layOver } from '../storedRecord';

export const persisted: Reducer<Persisted, Action> = (
  state = defaultPersisted(generateUniqueCookieId()),
  action,
) => {
  switch (action.type) {
    case 'RehydratePersistedStore':
      return { ...layOver(state, action.object), rehydrateComplete: true };
    case 'ChangePersistedValue':
      return change(state, action.object);
    // rehydrateComplete stays true here, so the emptied record is still written to storage. The
    // device data, cookie id and launch counts stay too.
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
