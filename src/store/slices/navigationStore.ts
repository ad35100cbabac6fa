/*
 * Keeps the present and previous screen names, both false at the start, and a refresh flag that
 * one action sets and another clears. ChangeScene overwrites just the fields that it carries.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';

type NavigationStore = {
  currentScreenName: string | false;
  previousScreenName: string | false;
  refreshAccountMain: boolean;
};
export const navigationStore: Reducer<NavigationStore, Action> = (
  state = { currentScreenName: false, previousScreenName: false, refreshAccountMain: false },
  action,
) => {
  switch (action.type) {
    case 'ChangeScene':
      return { ...state, ...action.object };
    case 'RefreshAccountMainNextTime':
      return { ...state, refreshAccountMain: true };
    case 'RefreshAccountMainClear':
      return { ...state, refreshAccountMain: false };
    default:
      return state;
  }
};
