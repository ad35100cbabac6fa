/*
 * Keeps the rating record in memory, restored over its defaults and then changed key by key.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';
import { defaultPersistedRate, type PersistedRate } from '../persistedRecords';
import { change, layOver } from '../storedRecord';

export const persistedRate: Reducer<PersistedRate, Action> = (
  state = defaultPersistedRate(),
  action,
) => {
  switch (action.type) {
    case 'RehydratePersistedRateStore':
      // The flag is set last, so a stored rehydrateComplete cannot win over it.
      return { ...layOver(state, action.object), rehydrateComplete: true };
    case 'ChangePersistedRateValue':
      return change(state, action.object);
    default:
      return state;
  }
};
