/*
 * Keeps the last account answer in the store until ClearStorage empties the record.
 */
import type { Reducer } from 'redux';
import type { AccountAnswer } from '@/api/records';
import type { Action } from '../actions';

/** Action types of the last account-settings answer. */
export const EOfflineAPIActions = { SetGetMeAccount: 'SetGetMeAccount' } as const;
/**
 * Absent means that nothing has been stored since the start or the last ClearStorage; null means
 * that null was stored.
 */
type OfflineAPI = { getMeAccount?: AccountAnswer | null };
const offlineDefaults: OfflineAPI = {};

export const offlineAPI: Reducer<OfflineAPI, Action> = (state = offlineDefaults, action) => {
  switch (action.type) {
    case 'SetGetMeAccount':
      return { ...state, getMeAccount: action.object };
    case 'ClearStorage':
      return offlineDefaults;
    default:
      return state;
  }
};
