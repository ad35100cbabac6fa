/*
 * Runs the profile actions against a faked network, so the API layer between them is tested too.
 * `answer` sets what the server says and `sent` records each request in order; both are reset
 * before each test, along with the store. The tests compare results, requests and stored state
 * after success and after refusal.
 */
import { network } from '@/api/httpClient';
import { restorePersistedSlices } from '@/store/persistence';
import { store } from '@/store/store';
import {
  GetUser,
  GetUserFeed,
  GetUserHarmony,
  SendFavorite,
  SendWink,
  UseSingleBoost,
  UseSingleSuperLike,
} from './UserActions';

jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

const inventory = {
  remaining_superlikes: 4,
  remaining_boosts: 2,
  remaining_boost_seconds: 90,
  is_extended_boost: true,
};
/** The answer of everything but the inventory. */
let answer: object;
/**
 * The inventory appears as a plain word, other requests as method and path, such as `DELETE
 * me/favorites/7`.
 */
const sent: string[] = [];
jest.spyOn(network, 'send').mockImplementation(async (config) => {
  const isInventory = config.url.endsWith('available-boosts-superlikes');
  sent.push(isInventory ? 'inventory' : `${config.method} ${config.url.split('v10.2/')[1]}`);
  const data = isInventory ? { result_code: 1, data: inventory } : answer;
  // The status is 200 even for a refusal; success or failure lies in `result_code` alone.
  return { status: 200, data, headers: {}, config };
});
const refuse = () => {
  answer = { result_code: 0, error_detail_message: 'Not now.' };
};
/**
 * A timer fires after the promise callbacks already queued. The inventory is fetched without being
 * awaited by the action, so the test has to wait for it here.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  sent.length = 0;
  answer = { result_code: 1, data: {} };
  store.dispatch({ type: 'ClearStorage', object: false });
});

test.each([
  ['a profile', GetUser],
  ['posts', GetUserFeed],
  ['a harmony', GetUserHarmony],
])('%s that cannot be had fails with what the server said', async (_, get) => {
  refuse();
  await expect(get(7, 'pointer')).rejects.toMatchObject({ message: 'Not now.' });
});

test.each([
  [true, 'DELETE me/favorites/7'],
  [false, 'POST me/favorites'],
])('a favorite that is %s follows the server only', async (isFavorite, request) => {
  const send = () => SendFavorite(isFavorite, 7, 'pointer', 'pointer');
  expect(await send()).toEqual({ newStatus: !isFavorite, refresh: true });
  refuse();
  // After a refusal the button goes back to the state it had, and `refresh` is false as nothing
  // changed.
  expect(await send()).toEqual({ newStatus: isFavorite, refresh: false });
  expect(sent).toEqual([request, request]);
});

test('a wink counts when it was sent', async () => {
  await restorePersistedSlices();
  const winks = () => store.getState().persisted.postLoginData.winks_sent_count;
  const before = winks();
  expect(await SendWink('pointer')).toEqual({ newStatus: true, refresh: false });
  refuse();
  expect(await SendWink('pointer')).toEqual({ newStatus: false, refresh: false });
  // Two winks were tried and one was refused, so the count rises by 1.
  expect(winks()).toBe(before + 1);
});

test.each([
  ['boost', UseSingleBoost],
  ['super like', () => UseSingleSuperLike(7)],
])('the inventory follows a spent %s, and only that', async (_, use) => {
  const stored = () => store.getState().temporaryAppState;
  refuse();
  // The rejection value is the bare `false`, not an error.
  await expect(use()).rejects.toBe(false);
  await settled();
  expect(sent).toHaveLength(1);
  // Still 0, not the 2 of the faked inventory: a refused request fetches nothing.
  expect(stored().userInventory.remaining_boosts).toBe(0);

  answer = { result_code: 1, data: {} };
  await use();
  await settled();
  expect(sent.at(-1)).toBe('inventory');
  expect(stored().userInventory).toEqual(inventory);
  // The 90 remaining seconds are stored as a point in time. A few milliseconds pass before this
  // line, so something like 89.98 is rounded to 90.
  const secondsLeft = (stored().userCurrentBoostStatus.expiresAt.getTime() - Date.now()) / 1000;
  expect(Math.round(secondsLeft)).toBe(90);
});

test.each([
  [{ send_message_pointer: 'to 7' }, 'to 7'],
  [{ send_message_pointer: 7 }, ''],
  [undefined, ''],
])('the pointer of a super like: %o', async (data, sendMessagePointer) => {
  answer = { result_code: 1, data };
  expect(await UseSingleSuperLike(7)).toEqual({ sendMessagePointer });
});
