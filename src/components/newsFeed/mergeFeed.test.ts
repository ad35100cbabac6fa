import type { FeedItemFlat } from '@/api/records';
import { isJoined, mergeFeed } from './mergeFeed';

const page = (version: string, ...ids: number[]) =>
  ids.map((news_feed_id) => ({ news_feed_id, status_text: version }) as FeedItemFlat);

test('a page is put among the posts that are held, and its own words count', () => {
  const merged = mergeFeed(page('held', 30, 20, 10), page('new', 25, 20, 15));
  expect(merged).toEqual([...page('held', 30), ...page('new', 25, 20, 15), ...page('held', 10)]);
});

test('posts may be missing between a page and older ones', () => {
  expect(isJoined(page('held', 30, 20), page('new', 40, 30))).toBe(true);
  expect(isJoined(page('held', 30, 20), page('new', 50, 40))).toBe(false);
});
