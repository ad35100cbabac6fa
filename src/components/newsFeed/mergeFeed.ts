import type { FeedItemFlat } from '@/api/records';

/** Puts a page into the posts that are held: the newest first, and what the page says of a post counts. */
export function mergeFeed(
  held: readonly FeedItemFlat[],
  page: readonly FeedItemFlat[],
): FeedItemFlat[] {
  const posts = new Map([...held, ...page].map((post) => [post.news_feed_id, post]));
  return [...posts.values()].sort((one, other) => other.news_feed_id - one.news_feed_id);
}
