/*
 * Follows a profile visit from `profileVisited` to the requests recorded in `velvanoTest`, with
 * the visit memory of the shared instance replaced by one held in a plain object.
 */
import { logIn } from '@/store/testMember';
import { Analytics, AnalyticsInstance } from './firstEvents';
import { profileVisited } from './milestones';

test('only the first visit to a profile is told as the first', () => {
  globalThis.velvanoTest = {};
  const entries: Record<string, string> = {};
  const kept = new Analytics(() => ({
    get: (key) => entries[key] ?? '',
    set: (key, value) => {
      entries[key] = value;
    },
  }));
  jest
    .spyOn(AnalyticsInstance, 'putNewVisitEntry')
    .mockImplementation((...visit) => kept.putNewVisitEntry(...visit));
  logIn(1001, { gender: '1' });
  // Splitting gives one piece more than there are matches. The offset is the same each time, so
  // the results can be compared with each other.
  const told = () =>
    JSON.stringify(globalThis.velvanoTest?.asked ?? []).split('first_profile').length;
  const before = told();
  profileVisited({ visitedUserId: 7 });
  const afterFirst = told();
  // One visit may be told to several services, so the test asks for more mentions, not for exactly
  // one more.
  expect(afterFirst).toBeGreaterThan(before);
  profileVisited({ visitedUserId: 8 });
  profileVisited({ visitedUserId: 7 });
  expect(told()).toBe(afterFirst);
  globalThis.velvanoTest = undefined;
});
