/*
 * Merges held posts with a page, both made from bare ids, and compares the result as one string
 * that shows order and origin together.
 */
import type { FeedItemFlat } from '@/api/records';
import { mergeFeed } from './mergeFeed';

/**
 * Only the two fields that the merge and the check read are filled in.
 */
const page = (version: string, ids: number[]) =>
  ids.map((news_feed_id) => ({ news_feed_id, status_text: version }) as FeedItemFlat);

/** The merged posts are named by their ids, those in the words of the page with a plus. */
test.each([
  ['a further page is put among them', [30, 20, 10], 'further', [25, 20, 15], '30 +25 +20 +15 10'],
  ['nothing is newer than the first one', [30, 20, 10], 'first', [25, 20, 15], '+25 +20 +15 10'],
  ['what a page leaves out is gone', [30, 20, 12, 10], 'further', [25, 15, 10], '30 +25 +15 +10'],
  ['a page out of order drops nothing', [30, 20, 10], 'first', [5, 25, 15], '30 +25 20 +15 10 +5'],
  ['nor does the end', [30, 20, 10], 'further', [], '30 20 10'],
  ['a feed without posts has none', [30, 20, 10], 'first', [], ''],
])('%s', (_name, held, kind, ids, merged) => {
  // Held posts have an empty text. Where 20 is in both lists it comes out once, as +20.
  const posts = mergeFeed(page('', held), page('+', ids), kind === 'first');
  expect(posts.map((post) => post.status_text + post.news_feed_id).join(' ')).toBe(merged);
});
