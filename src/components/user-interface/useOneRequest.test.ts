/*
 * Plays timed presses against the hook on a fake clock and compares the requests that were really
 * sent. Each row's press string is split into moment and name, and the callback records a name
 * only when run lets it through.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useOneRequest } from './useOneRequest';

/** Each row: what the presses (at their milliseconds) send when an answer takes that long. */
test.each([
  ['none is sent while one is on its way', 2000, '0 like, 900 like, 1800 pass', 'like'],
  ['a double tap is one press', 5, '0 like, 150 like', 'like'],
  ['also when another card lies there by then', 5, '0 like 1, 250 like 2', 'like 1'],
  ['a tap on a card that has just come is not meant for it', 800, '0 like 1, 900 like 2', 'like 1'],
  ['on one that was seen, it is', 5, '0 like 1, 400 like 2', 'like 1, like 2'],
  ['a switch can be turned back at once', 400, '0 mute, 500 mute', 'mute, mute'],
])('%s', async (_name, duration, presses, sent) => {
  jest.useFakeTimers({ now: 0 });
  const { result } = renderHook(() => useOneRequest());
  const requests: string[] = [];
  for (const press of presses.split(', ')) {
    const [, moment, name = ''] = /^(\d+) (.+)$/.exec(press) ?? [];
    // Moments count from the start, so only the difference is waited: 900 after a press at 0
    // advances 900 ms, and answers due by then arrive first.
    await act(() => jest.advanceTimersByTimeAsync(Number(moment) - performance.now()));
    act(() =>
      result.current.run(name, () => {
        requests.push(name);
        return new Promise((resolve) => setTimeout(resolve, duration));
      }),
    );
    if (moment === '0') expect(result.current.running).toBe(name);
  }
  await act(() => jest.runAllTimersAsync());
  expect(result.current.running).toBeUndefined();
  expect(requests.join(', ')).toBe(sent);
  jest.useRealTimers();
});
