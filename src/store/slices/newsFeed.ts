/*
 * Keeps the loaded feed, a reserved list and the id of the top row. False means that nothing has
 * been stored, which differs from an empty list; both clearing actions return to that state.
 */
import type { Reducer } from 'redux';
import type { FeedItemFlat } from '@/api/records';
import type { Action } from '../actions';

type NewsFeedStore = {
  newsFeedList: FeedItemFlat[] | false;
  reservedFeed: FeedItemFlat[] | false;
  topRowItemNewsFeedId: number | false;
};
const newsFeedDefaults: NewsFeedStore = {
  newsFeedList: false,
  reservedFeed: false,
  topRowItemNewsFeedId: false,
};

export const newsFeed: Reducer<NewsFeedStore, Action> = (state = newsFeedDefaults, action) => {
  switch (action.type) {
    // Both lists are replaced and not appended to, so the sender passes them complete.
    case 'AddToNewsFeedList':
      return {
        ...state,
        newsFeedList: action.object.feedList,
        reservedFeed: action.object.reservedFeed,
      };
    case 'AddLastPositionOfNewsFeed':
      return { ...state, topRowItemNewsFeedId: action.object };
    case 'ClearNewsFeedStore':
    case 'ClearStorage':
      return newsFeedDefaults;
    default:
      return state;
  }
};
