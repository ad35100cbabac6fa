/*
 * Runs the retries on a fake clock and notes when each try happens, so that the growing pauses,
 * the reset by `stop` and the wait behind another app can be checked to the second.
 */
import { AppState } from 'react-native';
import { createRetries } from './retries';

test('what keeps failing is tried ever less often, and anew once it has worked', () => {
  jest.useFakeTimers({ now: 0 });
  const triedAt: number[] = [];
  const retries = createRetries(() => {
    triedAt.push(Date.now() / 1000);
    retries.later();
  }, 10_000);
  retries.later();
  // Two failures at the same time are one.
  retries.later();
  jest.advanceTimersByTime(40_000);
  // The pauses are 3 and 6 seconds, then 12 cut to the limit of 10: 3, 3 + 6 = 9, 19, 29, 39.
  expect(triedAt).toEqual([3, 9, 19, 29, 39]);
  retries.stop();
  jest.advanceTimersByTime(60_000);
  expect(triedAt).toHaveLength(5);
  retries.later();
  jest.advanceTimersByTime(3_000);
  expect(triedAt).toHaveLength(6);
});

test('nothing is tried behind another app, and soon after the member is back', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  createRetries(run).later();
  AppState.currentState = 'background';
  jest.advanceTimersByTime(3_600_000);
  expect(run).not.toHaveBeenCalled();
  AppState.currentState = 'active';
  // In the background the timer only sets itself again every 3 seconds, so a try comes at most
  // that long after the return.
  jest.advanceTimersByTime(3_000);
  expect(run).toHaveBeenCalledTimes(1);
});
