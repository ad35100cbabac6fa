import { Analytics } from './firstEvents';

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
  expect([store.checkFirstLogin(), store.checkFirstLogin(true), store.checkFirstLogin()]).toEqual([
    true,
    true,
    false,
  ]);
});

test('the second login counts when more than six hours lie between', () => {
  jest.useFakeTimers({ now: 0 });
  const store = new Analytics(() => memory());
  const hours = [0, 6, 6.001, 20];
  const milestones = hours.map((hour) => {
    jest.setSystemTime(hour * 3_600_000);
    return store.newLogin(5);
  });
  jest.useRealTimers();
  expect(milestones).toEqual([[], [], ['secondUniqueLogin'], []]);
});

test('unreadable entries and a store that does not open stop nobody', () => {
  const broken = new Analytics(() => memory({ visitEntries: '{"7":' }));
  expect(broken.putNewVisitEntry(7, true)).toEqual({ isFirstVisit: true });
  const closed = new Analytics(() => {
    throw new Error('no room');
  });
  expect(closed.checkInitStatus()).toBe(false);
  const unreadable = new Analytics(() => ({
    ...memory(),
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
