import type { FeedItemFlat } from '@/api/records';

/**
 * Puts a page into the posts that are held: the newest first, and what the page says of a post counts. A post that
 * the page should hold and doesn't has been deleted; above the first page there is none.
 */
export function mergeFeed(
  held: readonly FeedItemFlat[],
  page: readonly FeedItemFlat[],
  isFirst = false,
): FeedItemFlat[] {
  const ids = page.map(({ news_feed_id }) => news_feed_id);
  const isInOrder = ids.every((id, place) => id < (ids[place - 1] ?? Number.POSITIVE_INFINITY));
  const newest = isFirst ? Number.POSITIVE_INFINITY : (ids[0] ?? 0);
  const oldest = ids.at(-1) ?? 0;
  const remaining = held.filter(({ news_feed_id: id }) => !isInOrder || id > newest || id < oldest);
  const posts = new Map([...remaining, ...page].map((post) => [post.news_feed_id, post]));
  return [...posts.values()].sort((one, other) => other.news_feed_id - one.news_feed_id);
}
