import { api } from '@/api/api';
import { hasNoAnswer } from '@/api/errors';
import type { FeedItemFlat } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { RateUsPopUpDecisionMaking } from '@/components/helpCenter/rateUs/RateUsPopUpHelpers';
import { createOwnRetries } from '@/components/lists/createOwnRetries';
import { followRecords } from '@/member/marks';
import { GetNewsFeedPointer, GetUserId } from '@/store/session';
import { getStoreState, store } from '@/store/store';
import { mergeFeed } from './mergeFeed';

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
const longestPause = 30_000;
export const heldPosts = () => getStoreState().newsFeed.newsFeedList || [];
/**
 * Behind these posts others are missing, and the server goes on with them from here: behind the oldest one, and where
 * more has come than a page holds. Nothing stands behind the last one of all. Posts outlive the page that shows them.
 */
const pointersAfter = new WeakMap<FeedItemFlat, string>();

type Reader = {
  /** Will soon have read this post. */
  isNear: (post: FeedItemFlat) => boolean;
  /** Will soon have read all posts. */
  isAtEnd: () => boolean;
  /** Called before posts come in. */
  makeRoom: () => void;
};

/** Loads the feed page by page. The posts stand in the store, so that the feed opens where it was left. */
export function createNewsFeed(draw: (state: FeedState) => void, reader: Reader) {
  let state = newFeed;
  let isOpen = true;
  const owner = GetUserId();
  /** Pages that were asked for before the newest first page are dropped. */
  let run = 0;
  /** A page is on its way, has just come or has failed: no other one is asked for. */
  let isPending = false;
  let firstPage: 'asked' | 'lost' | 'here' = 'here';
  const retries = createOwnRetries(() => {
    if (firstPage === 'lost') void begin();
    else goOn();
  }, longestPause);

  function change(next: Partial<FeedState>) {
    state = { ...state, ...next };
    draw(state);
  }

  /** Puts a page in, the first one or the one that follows a post. */
  function takeIn(items: FeedItemFlat[], nextPointer: string, before: FeedItemFlat | undefined) {
    const held = heldPosts();
    const feedList = mergeFeed(held, items, !before);
    const last = items.at(-1);
    // Where the page reaches posts that were held, the feed goes on as it did behind them.
    const known = held.find((post) => post !== before && post.news_feed_id === last?.news_feed_id);
    const next = known ? pointersAfter.get(known) : nextPointer || '';
    if (before) pointersAfter.delete(before);
    const end = last ?? before;
    if (end && next !== undefined) pointersAfter.set(end, last ? next : '');
    reader.makeRoom();
    store.dispatch({ type: 'AddToNewsFeedList', object: { feedList, reservedFeed: feedList } });
    const hasEnded = feedList.some((post) => pointersAfter.get(post) === '');
    change({ phase: 'loaded', hasEnded, isRefreshing: false });
  }

  /** Answers whether the page is shown. */
  async function load(before?: FeedItemFlat, isAsked = false): Promise<boolean> {
    isPending = true;
    const own = run;
    const pointer = (before && pointersAfter.get(before)) ?? GetNewsFeedPointer();
    const ask = () => api.newsFeeds.get.NewsFeed(pointer);
    const note = followRecords();
    const isLate = () => !isOpen || own !== run || GetUserId() !== owner;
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
      retries.stop();
      if (!before) firstPage = 'here';
      takeIn(items, data.next_page_pointer, before);
      setTimeout(() => {
        if (!isLate()) goOn();
      }, pauseBetweenPages);
      return true;
    } catch (error) {
      if (isLate()) return false;
      if (!before) firstPage = 'lost';
      const isEmpty = heldPosts().length === 0;
      change({ isRefreshing: false, ...(isEmpty && { phase: 'failed', error }) });
      isPending = !isEmpty;
      if (isEmpty && !hasNoAnswer(error)) retries.whenOnline();
      else retries.later();
      return false;
    }
  }

  function begin(isAsked = false): Promise<boolean> {
    run += 1;
    firstPage = 'asked';
    return load(undefined, isAsked);
  }

  /** The first page, merged into what is shown; `isAsked` tells the member of a failure. */
  async function refresh(isAsked = false): Promise<boolean> {
    void RateUsPopUpDecisionMaking();
    retries.stop();
    const isEmpty = heldPosts().length === 0;
    if (isEmpty) change({ ...newFeed, isRefreshing: state.isRefreshing });
    return begin(isAsked && !isEmpty);
  }

  /** The posts behind which others can be had. */
  const openEnds = () => heldPosts().filter((post) => pointersAfter.get(post));

  function loadMore(before = openEnds().at(-1)): void {
    if (isOpen && !isPending && before) void load(before);
  }

  /** The member scrolls: what they will soon miss is asked for. */
  function follow(): void {
    if (isPending) return;
    const near = openEnds().find(reader.isNear);
    if (near) loadMore(near);
    else if (!state.hasEnded && reader.isAtEnd()) loadMore();
  }

  /** The next page comes by itself for whoever still waits for it. */
  function goOn(): void {
    isPending = false;
    follow();
  }

  return {
    refresh,
    loadMore: () => loadMore(),
    follow,
    /** The member pulls the list down. */
    pull(): Promise<boolean> {
      change({ isRefreshing: true });
      return refresh(true);
    },
    isLoading: () => isPending,
    isBeginning: () => firstPage === 'asked',
    close() {
      isOpen = false;
      retries.stop();
    },
  };
}
