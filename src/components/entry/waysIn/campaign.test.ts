/*
 * Checks that a stored text yields all three campaign values or none, and that unreadable or
 * missing text does not throw.
 */
import { readCampaign } from './campaign';

test.each([
  ['{"utm_source":"a","utm_medium":"b","utm_campaign":"c"}', 3],
  ['{"utm_source":"a","utm_medium":"b","utm_campaign":""}', 0],
  ['{"utm_source":"a","utm_medium":"b"}', 0],
  ['not a record', 0],
  ['null', 0],
  ['', 0],
  [null, 0],
])('%s names %i campaign values', (stored, count) => {
  expect(Object.keys(readCampaign(stored))).toHaveLength(count);
});
