import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { FeedItemFlat } from '@/api/records';
import { getStoreState, store } from '@/store/store';
import { heldPosts } from './createNewsFeed';
import { rowAtTop } from './rowAtTop';

function placeLeft(posts: readonly FeedItemFlat[]): number {
  const { topRowItemNewsFeedId } = getStoreState().newsFeed;
  return Math.max(
    0,
    posts.findLastIndex(({ news_feed_id }) => news_feed_id === topRowItemNewsFeedId),
  );
}

/** The row at which the feed was left; it is noted when the list goes. */
export function useKeptPlace(
  list: RefObject<FlashListRef<FeedItemFlat> | null>,
  posts: readonly FeedItemFlat[],
): number {
  const [place] = useState(() => placeLeft(posts));
  const keep = useEffectEvent(() => {
    const top = list.current && rowAtTop(list.current);
    if (top && heldPosts().includes(top))
      store.dispatch({ type: 'AddLastPositionOfNewsFeed', object: top.news_feed_id });
  });
  // The list is gone before other effects end.
  useLayoutEffect(() => () => keep(), []);
  return place;
}
