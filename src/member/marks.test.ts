/*
 * Sets marks and plays the server's answers against them, calling `followRecords` and `markLater`
 * before or after a change to fix what each may still overrule.
 */
import { logIn, logOut } from '@/store/testMember';
import { followRecords, markLater, markOf, setMark } from './marks';

beforeEach(() => logIn(1001));
afterEach(logOut);

test('the server’s word counts when it was asked for after the last press, and once it knows that', () => {
  const early = followRecords();
  setMark('favorite', 7, true);
  early('favorite', 7, false);
  expect(markOf('favorite', 7)).toBe(true);
  followRecords()('favorite', 7, false);
  expect(markOf('favorite', 7)).toBe(false);
  // The fourth argument makes the mark pending, so even a word asked for afterwards can't overturn
  // it.
  setMark('favorite', 7, true, true);
  followRecords()('favorite', 7, false);
  expect(markOf('favorite', 7)).toBe(true);
});

test('what one member has marked is unknown to the next', () => {
  setMark('blocked', 7, true);
  const mark = markLater();
  logOut();
  logIn(1002);
  mark('blocked', 7, true);
  expect(markOf('blocked', 7)).toBeUndefined();
});
