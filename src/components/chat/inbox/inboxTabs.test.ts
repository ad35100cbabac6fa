/*
 * Checks that placeOf keeps a known tab with its page and otherwise falls back to the first
 * received page.
 */
import { placeOf } from './inboxTabs';

test.each([
  [
    { tab: 'archieved', page: '3' },
    { tab: 'archieved', page: 3 },
  ],
  [
    { tab: 'toString', page: -1 },
    { tab: 'received', page: 1 },
  ],
  [undefined, { tab: 'received', page: 1 }],
])('the parameters %j open %j', (params, place) => {
  expect(placeOf(params)).toEqual(place);
});
