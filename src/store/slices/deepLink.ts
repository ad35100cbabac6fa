/*
 * Keeps a list of deep links and a separate registerDeepLink value. AddDeepLink replaces the whole
 * list, so a caller who wants to keep the earlier links must send them too.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';

type DeepLinkStore = { registerDeepLink: unknown; deepLinks: unknown[] };
export const deepLink: Reducer<DeepLinkStore, Action> = (
  state = { registerDeepLink: false, deepLinks: [] },
  action,
) => {
  switch (action.type) {
    case 'AddDeepLink':
      return { ...state, deepLinks: action.object };
    case 'AddRegisterDeepLink':
      return { ...state, registerDeepLink: action.object };
    case 'RemoveDeepLink':
      return { registerDeepLink: [], deepLinks: [] };
    default:
      return state;
  }
};
