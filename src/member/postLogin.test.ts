/*
 * Checks what follows an entry into the app: a failed session refresh stays silent, launches are
 * counted sparingly, and the feature flags get the gender as a word. The cases share one store, so
 * the launch counters are compared with where they stood, not with zero.
 */
import { network } from '@/api/httpClient';
import { currentDialog } from '@/platform/screen/dialogQueue';
import { restorePersistedSlices } from '@/store/persistence';
import { store } from '@/store/store';
import { sessionOf } from '@/store/testMember';
import { CountAppLaunch } from './countAppLaunch';
import { CheckPostLogin, CountSessionLaunch } from './postLogin';
import { SaveSessionActions } from './sessionActions';

jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

test.each([
  ['a login', 'firebase'],
  ['a completed registration', 'regComplete'],
] as const)('nobody is told of a session that cannot be refreshed after %s', async (_, mode) => {
  // The post-login request has to succeed here, or `CheckPostLogin` would return before it came to
  // the session refresh that fails.
  jest.spyOn(network, 'send').mockImplementation(async (config) => ({
    status: config.url.endsWith('/session') ? 500 : 200,
    data: { result_code: 1, data: { active_ab_test: '' } },
    headers: {},
    config,
  }));
  await CheckPostLogin(mode);
  expect(currentDialog()).toBeUndefined();
});

test('launches count once in two hours', async () => {
  await restorePersistedSlices();
  const day = 24 * 60;
  const start = Date.now();
  const counted = () => {
    const { appLaunch, sessionLaunch } = store.getState().persisted;
    return [appLaunch.appLaunchCount, sessionLaunch.sessionLaunchCount];
  };
  const [apps = 0, sessions = 0] = counted();
  // Minutes after the start, each with the launches counted by then. The one at +119 isn't counted
  // and doesn't move the stored time, so +121 is measured from the first and counts; from there
  // +240 is 119 minutes on and +242 is 121.
  for (const [minute, times] of [
    [day, 1],
    [day + 119, 1],
    [day + 121, 2],
    [day + 240, 2],
    [day + 242, 3],
  ] as const) {
    jest.spyOn(Date, 'now').mockReturnValue(start + minute * 60_000);
    await CountAppLaunch();
    await CountSessionLaunch(store.getState().persisted.postLoginData);
    expect([minute, ...counted()]).toEqual([minute, apps + times, sessions + times]);
  }
  jest.restoreAllMocks();
});

test.each([
  ['0', 'male'],
  ['1', 'female'],
])('the feature flags learn that gender %s is %s', async (gender, expected) => {
  globalThis.velvanoTest = {};
  await SaveSessionActions(sessionOf(1001, { gender }));
  expect(globalThis.velvanoTest.asked).toContainEqual({
    call: 'flags.setAttributes',
    details: [expect.objectContaining({ user_id: 1001, gender: expected })],
  });
  globalThis.velvanoTest = undefined;
});
