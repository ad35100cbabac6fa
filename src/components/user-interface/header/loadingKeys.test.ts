/*
 * Drives createLoadingKeys with fake timers and watches, through its callback, whether the bar
 * would be shown.
 */
import { createLoadingKeys } from './loadingKeys';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function startBar() {
  // An object rather than a plain boolean: the tests take it out once and still see later changes.
  const bar = { isShown: false };
  const keys = createLoadingKeys((isLoading) => {
    bar.isShown = isLoading;
  });
  return { bar, ...keys };
}

test('the bar stays until the last of two overlapping requests has ended', () => {
  const { bar, showLoading, hideLoading } = startBar();
  showLoading('profile');
  showLoading('photos');
  hideLoading('profile');
  // A key that isn't pending is ignored.
  hideLoading('never shown');
  expect(bar.isShown).toBe(true);
  hideLoading('photos');
  expect(bar.isShown).toBe(false);
});

test('a request of 12 seconds keeps the bar for 10, and its late end hides nobody else’s', () => {
  const { bar, showLoading, hideLoading } = startBar();
  showLoading('slow');
  jest.advanceTimersByTime(9_999);
  expect(bar.isShown).toBe(true);
  jest.advanceTimersByTime(1);
  expect(bar.isShown).toBe(false);
  showLoading('next');
  jest.advanceTimersByTime(2_000);
  // The timer has already removed this entry, so the call finds nothing and 'next' stays pending.
  hideLoading('slow');
  expect(bar.isShown).toBe(true);
});

test('a key used again gets its full time', () => {
  const { bar, showLoading, hideLoading } = startBar();
  showLoading('chat');
  hideLoading('chat');
  // The first entry's timer would fire at 10 seconds, but hiding cleared it. The two new entries
  // start at 9 and are still pending at 11, and each needs its own hideLoading.
  jest.advanceTimersByTime(9_000);
  showLoading('chat');
  showLoading('chat');
  jest.advanceTimersByTime(2_000);
  hideLoading('chat');
  expect(bar.isShown).toBe(true);
  hideLoading('chat');
  expect(bar.isShown).toBe(false);
});
