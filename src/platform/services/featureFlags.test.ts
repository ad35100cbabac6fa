/*
 * Runs the real flag client against a fake fetch and fake timers, through a failed load, the retry
 * after it and a return to the front.
 */
import { AppState } from 'react-native';

type Flags = typeof import('./featureFlags');

test('flags are asked for again after a failure, and whenever the app comes to the front', async () => {
  jest.useFakeTimers();
  // While this is empty, fetch fails as it does without a network.
  let layout = '';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (!layout) throw new TypeError('Network request failed');
    return Response.json({ features: { layout: { defaultValue: layout } } });
  });
  const comesToFront = jest.spyOn(AppState, 'addEventListener');
  process.env.EXPO_PUBLIC_GROWTHBOOK_HOST = 'https://flags.example.com';
  process.env.EXPO_PUBLIC_GROWTHBOOK_KEY = 'sdk-1';
  // The module builds its client as it loads, so the address and the key must be set before this.
  const { growthbook } = jest.requireActual<Flags>('./featureFlags');
  const shown = () => growthbook.getText('layout', 'usual');

  growthbook.start();
  await jest.advanceTimersByTimeAsync(1000);
  expect(shown()).toBe('usual');
  layout = 'new';
  // The retry comes 30 s after the failure; with the second already gone, the clock now stands at
  // 31 s.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(shown()).toBe('new');

  layout = 'newest';
  // An hour alone brings no new value: after a successful load no timer is left running.
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(shown()).toBe('new');
  comesToFront.mock.calls[0]?.[1]('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(shown()).toBe('newest');
  jest.useRealTimers();
});
