import { useEffect } from 'react';
import { getStoreState, store } from '@/store/store';
import { type createNewsFeed, heldPosts } from './createNewsFeed';

/** Loads the feed, lets the rest of the app do so while the feed is there, and closes it at the end. */
export function usePublishedFeed(
  feed: ReturnType<typeof createNewsFeed>,
  refresh: () => Promise<void>,
): void {
  useEffect(() => {
    store.dispatch({ type: 'FunctionsLoadMoreNewsFeed', object: feed.loadMore });
    store.dispatch({
      type: 'FunctionsRefreshNewsFeed',
      object: (isAsked) => {
        const { refreshHomeSearch, finishRefreshingStateNewsFeed } = getStoreState().functions;
        if (!isAsked) return void refresh();
        refreshHomeSearch();
        void feed.refresh(true).then(finishRefreshingStateNewsFeed);
      },
    });
    store.dispatch({
      type: 'FunctionsIsNewsFeedEmpty',
      object: () => heldPosts().length === 0 && !feed.isLoading(),
    });
    void refresh();
    return feed.close;
  }, [feed, refresh]);
}
