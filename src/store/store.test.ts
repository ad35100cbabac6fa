/*
 * Checks the store through its life: restoring stored records, writing changes back, clearing a
 * member at a logout and dropping expired cookies. The tests share one real store and run in
 * order, so what an earlier one dispatched is still there for the next. Results are read from the
 * state, or from storage once whenWritten has settled.
 */
import { storage } from '@/platform/storage/storage';
import {
  SetTemporaryAppSettings,
  SetTemporaryAppSettingsForGrowthBook,
} from './appSettingsInForce';
import { CookieStore } from './cookies';
import { restorePersistedSlices, whenWritten } from './persistence';
import { defaultSession } from './slices/session';
import { store } from './store';
import { layOver } from './storedRecord';
import { logIn, logOut } from './testMember';

const state = () => store.getState();

describe('the persisted record', () => {
  // In the second row 'one' is no number and 2 is no string, so both defaults stay. In the third,
  // a is missing and gets its default, while extra is kept though the defaults lack it.
  test.each([
    ['garbage', 'not a record', { a: 1, b: { c: 'x' } }],
    ['a wrong type', { a: 'one', b: { c: 2 } }, { a: 1, b: { c: 'x' } }],
    ['an older build', { b: { c: 'kept' }, extra: [1] }, { a: 1, b: { c: 'kept' }, extra: [1] }],
    ['null where a record belongs', { b: null }, { a: 1, b: { c: 'x' } }],
  ])('of %s gets defaults for what is missing or wrong', (_, stored, expected) => {
    expect(layOver({ a: 1, b: { c: 'x' } }, stored)).toEqual(expected);
  });

  test('is restored once, written on every change, and never holds the jwt', async () => {
    // firstOpen is text where a boolean belongs, so it stays true, while the valid lastKnownUserId
    // is taken.
    await storage.set('persistedReduxState', '{"lastKnownUserId":"7","firstOpen":"perhaps"}');
    // Text cut off in the middle, which JSON.parse rejects. It must not stop the other record from
    // being restored.
    await storage.set('persistedCookieReduxState', '{"cookies":');
    await Promise.all([restorePersistedSlices(), restorePersistedSlices()]);
    expect(state().persisted).toMatchObject({
      lastKnownUserId: '7',
      firstOpen: true,
      rehydrateComplete: true,
    });
    store.dispatch({
      type: 'ChangePersistedValue',
      object: [
        { key: 'jwt', value: 'secret-bearer' },
        { key: 'loggedInBefore', value: true },
      ],
    });
    // Writing goes on after dispatch has returned; read any sooner, the storage could still hold
    // the old text.
    await whenWritten();
    const text = (await storage.get('persistedReduxState')) ?? '';
    expect(JSON.parse(text)).toMatchObject({ loggedInBefore: true, lastKnownUserId: '7' });
    expect(text).not.toContain('secret-bearer');
    expect(state().persisted.jwt).toBe('secret-bearer');

    globalThis.velvanoTest = {};
    // Fails the next write alone. The report has to name the operation without carrying the jwt,
    // which is still in memory.
    jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('The disk is full'));
    store.dispatch({ type: 'ChangePersistedValue', object: [{ key: 'firstOpen', value: false }] });
    await whenWritten();
    const [report] = globalThis.velvanoTest.asked ?? [];
    globalThis.velvanoTest = undefined;
    expect(report?.details[1]).toBe('persistedStoreDiskWrite');
    expect(JSON.stringify(report)).not.toContain('secret-bearer');
  });
});

test('after a logout the next member finds nothing of the last one', () => {
  const fresh = state();
  logIn();
  SetTemporaryAppSettings('swipe:noSwipe');
  store.dispatch({
    type: 'SET_GROWTHBOOK_APP_SETTINGS',
    object: { sixButtonBottomNavigationBar: true },
  });
  SetTemporaryAppSettingsForGrowthBook();
  store.dispatch({ type: 'SET_USER_COUNTS', object: { count_unread_messages: 3 } });
  store.dispatch({
    type: 'SetGetMeAccount',
    object: {
      name: 'Elif',
      email: 'elif@example.com',
      email_verify: true,
      phone_number: '',
      social_connections: { facebook_confirmation: false, instagram_confirmation: false },
    },
  });
  store.dispatch({
    type: 'SaveLastSearch',
    object: { lastSearchType: 'search/name', lastSearchParameters: { word: 'Mehmet' } },
  });
  // The member's test has switched swipe off, and bringing in the GrowthBook flag afterwards has
  // not undone that.
  expect(state().temporaryAppState.temporaryAppSettings.swipe).toBe(false);

  logOut();

  expect(state().session).toEqual(defaultSession());
  expect(state().searchStore).toEqual(fresh.searchStore);
  expect(state().offlineAPI).toEqual({});
  // The jwt from the first test was in the store until logOut. That somebody has logged in on this
  // phone before stays known.
  expect(state().persisted).toMatchObject({ jwt: '', loggedInBefore: true });
  expect(state().temporaryAppState).toMatchObject({
    isSessionExist: false,
    counts: { count_unread_messages: 0 },
    // The member's own test is gone, the phone's remote flag stays.
    temporaryAppSettings: { swipe: true, sixButtonBottomNavigationBar: true },
  });
});

test('a cookie is replaced only when asked to, and goes once it has expired', () => {
  const in2Hours = CookieStore.generateExpireDate(2, 'hour');
  CookieStore.set('card', 'first', in2Hours);
  CookieStore.set('card', 'second', in2Hours);
  expect(CookieStore.get('card')).toBe('first');
  // The last argument asks for the replacement. The date lies a day back, yet get still finds the
  // cookie: expiry takes effect when removeExpired runs.
  CookieStore.set('card', 'third', CookieStore.generateExpireDate(-1, 'day'), true);
  expect(CookieStore.get('card')).toBe('third');
  CookieStore.removeExpired();
  expect(CookieStore.getAll()).toEqual([]);
});
