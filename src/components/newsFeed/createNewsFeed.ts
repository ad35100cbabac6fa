import { api } from '@/api/api';
import type { FeedItemFlat } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { RateUsPopUpDecisionMaking } from '@/components/helpCenter/rateUs/RateUsPopUpHelpers';
import { followRecords } from '@/member/marks';
import { GetNewsFeedPointer, GetUserId } from '@/store/session';
import { getStoreState, store } from '@/store/store';
import { isJoined, mergeFeed } from './mergeFeed';

type FeedState = {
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
export const heldPosts = () => getStoreState().newsFeed.newsFeedList || [];
/** Where a list of posts goes on; one that has ended is missing. Lists outlive the page that shows them. */
const pointersAfter = new WeakMap<readonly FeedItemFlat[], string>();

type Reader = {
  /** Still waits for more. */
  isAtEnd: () => boolean;
  /** Called before posts come in. */
  makeRoom: () => void;
};

/** Loads the feed page by page. The posts stand in the store, so that the feed opens where it was left. */
export function createNewsFeed(draw: (state: FeedState) => void, reader: Reader) {
  let state = newFeed;
  let isOpen = true;
  /** Pages that were asked for before the newest first page are dropped. */
  let run = 0;
  let isPending = false;

  function change(next: Partial<FeedState>) {
    state = { ...state, ...next };
    draw(state);
  }

  /** Answers whether the page is shown. */
  async function take(pointer: string, isFirst: boolean, isAsked: boolean): Promise<boolean> {
    const own = run;
    const member = GetUserId();
    const ask = () => api.newsFeeds.get.NewsFeed(pointer);
    const note = followRecords();
    const isLate = () => !isOpen || own !== run || GetUserId() !== member;
    try {
      const { items, data } = await (isAsked ? ask() : toldByCaller(ask));
      if (isLate()) return false;
      for (const post of items) {
        const { user_id } = post;
        note('like', post.news_feed_id, post.is_liked === 1);
        note('favorite', user_id, post.is_favorite === 1);
        note('superliked', user_id, post.is_superliked === 1);
        note('unread', user_id, post.unread_message_this_user === 1);
        note('blocked', user_id, false);
      }
      const held = heldPosts();
      const feedList = mergeFeed(held, items);
      // Below the newest posts it goes on where it went on before. A pull begins anew.
      const next =
        isFirst && !isAsked && isJoined(held, items)
          ? pointersAfter.get(held)
          : items.length > 0 && data.next_page_pointer;
      if (next) pointersAfter.set(feedList, next);
      reader.makeRoom();
      store.dispatch({ type: 'AddToNewsFeedList', object: { feedList, reservedFeed: feedList } });
      change({ phase: 'loaded', hasEnded: !next, isRefreshing: false });
      setTimeout(() => {
        if (isLate()) return;
        isPending = false;
        if (reader.isAtEnd()) void loadMore();
      }, pauseBetweenPages);
      return true;
    } catch (error) {
      if (isLate()) return false;
      isPending = false;
      change({ isRefreshing: false, ...(heldPosts().length === 0 && { phase: 'failed', error }) });
      return false;
    }
  }

  /** The first page, merged into what is shown; `isAsked` tells the member of a failure. */
  async function refresh(isAsked = false): Promise<boolean> {
    void RateUsPopUpDecisionMaking();
    run += 1;
    isPending = true;
    if (heldPosts().length === 0) change({ ...newFeed, isRefreshing: state.isRefreshing });
    return take(GetNewsFeedPointer(), true, isAsked && heldPosts().length > 0);
  }

  async function loadMore(): Promise<void> {
    const pointer = pointersAfter.get(heldPosts());
    if (!isOpen || isPending || !pointer) return;
    isPending = true;
    await take(pointer, false, false);
  }

  return {
    refresh,
    loadMore,
    /** The member pulls the list down. */
    pull(): Promise<boolean> {
      change({ isRefreshing: true });
      return refresh(true);
    },
    isLoading: () => isPending,
    close() {
      isOpen = false;
    },
  };
}
