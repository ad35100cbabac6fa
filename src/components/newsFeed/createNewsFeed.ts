import { api } from '@/api/api';
import { toldByCaller } from '@/api/services/serviceCall';
import { RateUsPopUpDecisionMaking } from '@/components/helpCenter/rateUs/RateUsPopUpHelpers';
import { GetNewsFeedPointer, GetUserId } from '@/store/session';
import { getStoreState, store } from '@/store/store';
import { mergeFeed } from './mergeFeed';

export type FeedState = {
  /** Of the first page, while no post is held. */
  phase: 'loading' | 'failed' | 'loaded';
  error?: unknown;
  /** The last page has been shown. */
  hasEnded: boolean;
  /** A pull is on its way. */
  isRefreshing: boolean;
};

export const newFeed: FeedState = { phase: 'loading', hasEnded: false, isRefreshing: false };

const pauseBetweenPages = 1000;
const heldPosts = () => getStoreState().newsFeed.newsFeedList || [];

/**
 * Loads the feed page by page. The posts stand in the store, so that the feed opens where it was left;
 * `isAtEnd` says whether the reader still waits for more.
 */
export function createNewsFeed(draw: (state: FeedState) => void, isAtEnd: () => boolean) {
  let state = newFeed;
  let isOpen = true;
  /** Pages that were asked for before the newest first page are dropped. */
  let run = 0;
  let nextPagePointer: string | undefined;
  let isPending = false;

  function change(next: Partial<FeedState>) {
    state = { ...state, ...next };
    draw(state);
  }

  async function take(pointer: string, isAsked: boolean) {
    const own = run;
    const member = GetUserId();
    const ask = () => api.newsFeeds.get.NewsFeed(pointer);
    const isLate = () => !isOpen || own !== run || GetUserId() !== member;
    try {
      const { items, data } = await (isAsked ? ask() : toldByCaller(ask));
      if (isLate()) return;
      nextPagePointer = data.next_page_pointer;
      const feedList = mergeFeed(heldPosts(), items);
      store.dispatch({ type: 'AddToNewsFeedList', object: { feedList, reservedFeed: feedList } });
      change({ phase: 'loaded', hasEnded: items.length === 0, isRefreshing: false });
      setTimeout(() => {
        if (isLate()) return;
        isPending = false;
        if (isAtEnd()) void loadMore();
      }, pauseBetweenPages);
    } catch (error) {
      if (isLate()) return;
      isPending = false;
      change({ isRefreshing: false, ...(heldPosts().length === 0 && { phase: 'failed', error }) });
    }
  }

  /** The first page, merged into what is shown; `isAsked` tells the member of a failure. */
  async function refresh(isAsked = false): Promise<void> {
    void RateUsPopUpDecisionMaking();
    run += 1;
    isPending = true;
    if (heldPosts().length === 0) change({ ...newFeed, isRefreshing: state.isRefreshing });
    await take(GetNewsFeedPointer(), isAsked && heldPosts().length > 0);
  }

  async function loadMore(): Promise<void> {
    if (!isOpen || isPending || state.hasEnded || !nextPagePointer) return;
    isPending = true;
    await take(nextPagePointer, false);
  }

  return {
    refresh,
    loadMore,
    /** The member pulls the list down. */
    pull(): Promise<void> {
      change({ isRefreshing: true });
      return refresh(true);
    },
    close() {
      isOpen = false;
    },
  };
}
