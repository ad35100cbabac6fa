/*
 * Runs the badge refresh against a mocked counts request and the real store. The badges live in a
 * local variable that the refresh changes through its callback, so each test can compare them with
 * the store's counts.
 */
import { api } from '@/api/api';
import type { CountsRecord } from '@/api/records';
import { noBadgeCounts } from '@/components/account/tabBar/badgeCounts';
import { store } from '@/store/store';
import { createBadgeRefresh } from './badgeRefresh';

/**
 * The badges rename these: 3 unread messages become messages, 4 unseen notifications become
 * notifications, and 120 new visitors become visits.
 */
const onServer: CountsRecord = {
  count_unread_messages: 3,
  count_all_unseen_matches: 0,
  count_new_profile_visitors: 120,
  count_notseen_favoredby: 0,
  count_unseen_winks: 0,
  count_unseen_notifications: 4,
  count_unseen_swipe_likes: 5,
  count_swipe_candidates: 6,
};
const request = jest.spyOn(api.count.get, 'MeCounts');

function start() {
  let counts = noBadgeCounts;
  const badges = createBadgeRefresh((change) => {
    counts = change(counts);
  });
  // A getter, since the variable is replaced at each change and a copied value would stay at the
  // start.
  return { badges, counts: () => counts };
}
/**
 * setImmediate comes after the promise callbacks that are already waiting, so the mocked answer
 * has been handled by then.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));

test('a live event changes its two badges alone, and not the counts that headers read', async () => {
  request.mockResolvedValue({ result_code: 1, data: onServer } as never);
  const { badges, counts } = start();
  const stop = badges.start();
  await settled();
  // The numbers brought along are used without a request: the badges show 9 and 0 while the store
  // keeps 3 and 4.
  badges.refresh(true, { messages: 9, notifications: 0 });
  expect(counts()).toMatchObject({ messages: 9, notifications: 0, visits: 120 });
  expect(store.getState().temporaryAppState.counts).toEqual(onServer);
  badges.refresh(true);
  await settled();
  expect(counts()).toMatchObject({ messages: 3, notifications: 4 });
  // Ends the interval, which would otherwise outlive the test.
  stop();
});

test('an answer without its record leaves the counts that headers read', async () => {
  // Put there by the test itself, so that it doesn't lean on what an earlier one left.
  store.dispatch({ type: 'SET_USER_COUNTS', object: onServer });
  request.mockResolvedValue({ result_code: 1 } as never);
  const stop = start().badges.start();
  await settled();
  expect(store.getState().temporaryAppState.counts).toEqual(onServer);
  stop();
});

test('counts that come after the member has left reach neither the badges nor the store', async () => {
  // The store is shared by the tests, so counts left by an earlier one have to go before the 0
  // below can prove anything.
  store.dispatch({ type: 'ClearStorage', object: false });
  request.mockResolvedValue({ result_code: 1, data: onServer } as never);
  const { badges, counts } = start();
  // Started and stopped at once: the request is already out when the refresh stops running.
  badges.start()();
  await settled();
  expect(counts()).toBe(noBadgeCounts);
  expect(store.getState().temporaryAppState.counts.count_unread_messages).toBe(0);
});
