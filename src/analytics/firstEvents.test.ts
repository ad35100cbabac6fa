/*
 * Exercises the memory of first actions against stores made of plain objects. It covers what
 * counts as a first, what remains after the other members are forgotten, the six-hour gap between
 * logins, and stores that are damaged or don't open.
 */
import { Analytics } from './firstEvents';

/**
 * A missing key reads as '', which means "open, but nothing noted yet". That differs from
 * undefined, which stands for an unreadable store where nothing counts as a first. Passing
 * `entries` in lets a test look at what was written.
 */
const memory = (entries: Record<string, string> = {}) => ({
  get: (key: string) => entries[key] ?? '',
  set: (key: string, value: string) => {
    entries[key] = value;
  },
});

test('a kind of action is the first once, whoever it is about', () => {
  const store = new Analytics(() => memory());
  expect([
    store.putNewMessageEntry(7, false),
    store.putNewMessageEntry(8, true),
    store.putNewMessageEntry(8, false),
  ]).toEqual([
    { isFirstMessage: true, isFirstMessageWithThisReceiver: true },
    { isFirstMessage: false, isFirstMessageWithThisReceiver: true },
    { isFirstMessage: false, isFirstMessageWithThisReceiver: false },
  ]);
  // Asking without the mark changes nothing, so the second call still answers true; it also writes
  // the mark, and the third call sees it.
  expect([store.checkFirstLogin(), store.checkFirstLogin(true), store.checkFirstLogin()]).toEqual([
    true,
    true,
    false,
  ]);
});

test('whom a member wrote to and looked at goes with them, but nothing becomes a first again', () => {
  const entries: Record<string, string> = {};
  const store = new Analytics(() => memory(entries));
  // With nothing noted there is no entry to keep, so not even an empty record may be written.
  store.forgetOthers();
  expect(entries).toEqual({});
  store.putNewMessageEntry(1007, false);
  store.putNewMessageEntry(1008, true);
  store.putNewVisitEntry(1009, true);
  store.forgetOthers();
  // The ids 1007 to 1009 must be gone from the keys. One entry stays under the key 0, which keeps
  // the record from being empty, so the next action is not a first.
  expect(JSON.stringify(entries)).not.toMatch(/100\d/);
  expect(store.putNewMessageEntry(1007, false).isFirstMessage).toBe(false);
  expect(store.putNewVisitEntry(1009, true).isFirstVisit).toBe(false);
});

test('the second login counts when more than six hours lie between', () => {
  jest.useFakeTimers({ now: 0 });
  const store = new Analytics(() => memory());
  // Exactly six hours is not enough: that login leaves the count and the date as they were. So
  // 6.001 is measured from hour 0 and becomes the second login. At 20 the count is already 2, and
  // no milestone follows.
  const hours = [0, 6, 6.001, 20];
  const milestones = hours.map((hour) => {
    jest.setSystemTime(hour * 3_600_000);
    return store.newLogin(5);
  });
  jest.useRealTimers();
  expect(milestones).toEqual([[], [], ['secondUniqueLogin'], []]);
});

test('unreadable entries and a store that does not open stop nobody', () => {
  // Cut-off JSON counts as an empty record, so the visit is a first.
  const broken = new Analytics(() => memory({ visitEntries: '{"7":' }));
  expect(broken.putNewVisitEntry(7, true)).toEqual({ isFirstVisit: true });
  const closed = new Analytics(() => {
    throw new Error('no room');
  });
  expect(closed.checkInitStatus()).toBe(false);
  const unreadable = new Analytics(() => ({
    ...memory(),
    // Must come after the spread, or the working `get` of `memory` would replace it.
    get: () => {
      throw new Error('damaged');
    },
  }));
  for (const store of [closed, unreadable]) {
    expect(store.putNewVisitEntry(7, true)).toEqual({ isFirstVisit: false });
    expect(store.checkFirstLogin(true)).toBe(false);
    expect(store.newLogin(7)).toEqual([]);
  }
});
