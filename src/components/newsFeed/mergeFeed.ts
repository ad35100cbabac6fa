import type { FeedItemFlat } from '@/api/records';

/** Puts a page into the posts that are held: the newest first, and what the page says of a post counts. */
export function mergeFeed(
  held: readonly FeedItemFlat[],
  page: readonly FeedItemFlat[],
): FeedItemFlat[] {
  const posts = new Map([...held, ...page].map((post) => [post.news_feed_id, post]));
  return [...posts.values()].sort((one, other) => other.news_feed_id - one.news_feed_id);
}

/** Nothing is missing between the newest page and the posts that are held. */
export function isJoined(held: readonly FeedItemFlat[], page: readonly FeedItemFlat[]): boolean {
  const known = new Set(held.map(({ news_feed_id }) => news_feed_id));
  return page.some(({ news_feed_id }) => known.has(news_feed_id));
}
