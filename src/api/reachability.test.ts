/*
 * Checks the verdict that `DecideNetworkConnectionWithWebsites` draws from which probes answer,
 * with `fetch` mocked so that no real site is asked. Each row of the first table lists the answers
 * in the order of `probes`, because the mock finds a probe's answer by its index there. The last
 * cases empty the probe list, so the verdict comes from the store and the failing `fetch` must not
 * matter.
 */
import { settings } from '@/platform/settings';
import { store } from '@/store/store';
import { DecideNetworkConnectionWithWebsites } from './reachability';

const probes = ['search engine', 'news site', 'another dating service', 'this service'];
beforeEach(() => jest.replaceProperty(settings, 'reachabilityProbes', probes));

test.each([
  ['disconnected', [false, false, false, true]],
  ['family', [true, false, false, false]],
  ['connected', [false, true, false, true]],
  ['connected', [true, false, true, false]],
])('%s with %j', async (expected, answers) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const isAnswered = answers[probes.indexOf(String(address))];
    // A 503 still counts as reached; only a rejected `fetch` makes a probe false.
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
  // The probes run side by side, so one step of 5000 ms aborts all four.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await decision).toBe('disconnected');
});

test.each([
  [true, 'connected'],
  [null, 'connected'],
  [false, 'disconnected'],
])(
  'without sites to ask, a phone that calls itself connected (%s) is %s',
  async (isConnected, is) => {
    jest.replaceProperty(settings, 'reachabilityProbes', []);
    jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('The server is down'));
    store.dispatch({
      type: 'SetAppNetworkStatus',
      object: { isConnected, connectionType: 'wifi' },
    });
    expect(await DecideNetworkConnectionWithWebsites()).toBe(is);
  },
);
