import { settings } from '@/platform/settings';
import { DecideNetworkConnectionWithWebsites } from './reachability';

/** Search engine, news site, another dating service, this service. */
test.each([
  ['disconnected', [false, false, false, true]],
  ['family', [true, false, false, false]],
  ['connected', [false, true, false, true]],
  ['connected', [true, false, true, false]],
])('%s with %j', async (expected, answers) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const isAnswered = answers[settings.reachabilityProbes.indexOf(String(address))];
    if (isAnswered) return new Response(null, { status: 503 });
    throw new TypeError('Network request failed');
  });
  expect(await DecideNetworkConnectionWithWebsites()).toBe(expected);
});

test('a site that never answers counts as unreachable after 5 seconds', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, options) =>
      new Promise((_resolve, reject) => {
        options?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const decision = DecideNetworkConnectionWithWebsites();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await decision).toBe('disconnected');
});
