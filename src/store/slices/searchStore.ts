/*
 * Remembers the last search until either the search or the whole member state is cleared.
 */
import type { Reducer } from 'redux';
import type { Action } from '../actions';

type SearchParameters = { order_by_string?: string } & Record<string, unknown>;
export type SearchStore = {
  lastSearchType: 'search' | 'search/name' | 'search/word' | false;
  lastSearchParameters: SearchParameters | false;
};
const searchDefaults: SearchStore = { lastSearchType: false, lastSearchParameters: false };

export const searchStore: Reducer<SearchStore, Action> = (state = searchDefaults, action) => {
  switch (action.type) {
    case 'SaveLastSearch':
      return action.object;
    case 'ClearSearchStorage':
    case 'ClearStorage':
      return searchDefaults;
    case 'ChangeSearchOrder':
      // Without a search there is nothing to order, and the same object goes back. Otherwise both
      // levels are copied: { word: 'x' } with newOrder 'age' becomes { word: 'x', order_by_string:
      // 'age' }.
      return state.lastSearchParameters === false
        ? state
        : {
            ...state,
            lastSearchParameters: {
              ...state.lastSearchParameters,
              order_by_string: action.object.newOrder,
            },
          };
    default:
      return state;
  }
};
