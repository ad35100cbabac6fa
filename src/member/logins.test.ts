/*
 * Runs the same three cases against `classicLogin` and `authLoginFacebook`, with the server calls,
 * `fetch` and navigation replaced, so that each case passes through `tryToLogIn` and the real
 * callbacks. A case decides when the reachability probes fail or who comes in during the request,
 * then looks at the dialog, the session and the navigation.
 */
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import type { LoginAnswer } from '@/api/records';
import {
  NavigateForLoggedInUser,
  NavigateToLandingOrLogin,
} from '@/navigation/NavigationFunctions';
import { currentDialog, removeDialog } from '@/platform/screen/dialogQueue';
import { settings } from '@/platform/settings';
import { GetUserId } from '@/store/session';
import { logIn as comeIn, logOut, sessionOf } from '@/store/testMember';
import { authLoginFacebook, classicLogin } from './logins';

jest.mock('@/navigation/NavigationFunctions');
jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

/**
 * Its code isn't 1371 and it has no payload, so `tryToLogIn` takes the `fail` branch and
 * `genericErrorCaller` is handed null.
 */
const noAnswer = new QuillhavenError({
  rawError: null,
  errorCode: -1,
  status: 0,
  message: '',
  payloadFromBackend: null,
  errorObject: { title: '', error: new Error(), extra: null },
});
const setBusy = jest.fn();
const ways = {
  'an e-mail address': () => classicLogin({ email: 'a@example.test', password: 'b' }, { setBusy }),
  Facebook: () =>
    authLoginFacebook(
      { source: '', facebook_user_id: 'a', facebook_access_token: 'b' },
      { setBusy },
    ),
};

describe.each(Object.entries(ways))('a login with %s', (_, logIn) => {
  let failProbes = () => {};
  beforeEach(() => {
    logOut();
    setBusy.mockReset();
    jest.spyOn(api.login.post, 'Login').mockRejectedValue(noAnswer);
    jest.spyOn(api.login.post, 'LoginFacebook').mockRejectedValue(noAnswer);
    jest.replaceProperty(settings, 'reachabilityProbes', ['a', 'b', 'c', 'd']);
    // Every probe gets this one pending promise, so a single `failProbes()` fails them all at
    // once.
    const unreachable = new Promise<Response>((_resolve, reject) => {
      failProbes = () => reject(new TypeError('Network request failed'));
    });
    jest.spyOn(globalThis, 'fetch').mockReturnValue(unreachable);
  });

  test('without an answer is busy until the member is told why, and leaves the screen as it is', async () => {
    const login = logIn();
    // Lets the rejected request run on as far as the probes, where the login has to wait; without
    // this the next check would prove nothing.
    await new Promise(setImmediate);
    expect(setBusy).not.toHaveBeenCalled();
    failProbes();
    await login;
    expect(setBusy).toHaveBeenCalledWith(false);
    const dialog = currentDialog();
    expect(dialog).toMatchObject({ message: expect.stringContaining('A-20036') });
    // The queue outlives the test: a dialog left here would still be the current one in the next
    // case, which expects none.
    if (dialog) removeDialog(dialog.id);
    expect(NavigateToLandingOrLogin).not.toHaveBeenCalled();
  });

  test('without an answer is not explained to a member who has got in meanwhile', async () => {
    const login = logIn();
    await new Promise(setImmediate);
    // `tryToLogIn` has already asked `isWanted` by now, so the silence must come from the steps
    // after the probes.
    comeIn(1001);
    failProbes();
    await login;
    expect(currentDialog()).toBeUndefined();
  });

  test('answered late leaves alone whoever has come in another way', async () => {
    const answerLate = async () => {
      comeIn(1001);
      // Let in, this answer would put 1002 in the place of 1001.
      return { session: { session: sessionOf(1002) } } as LoginAnswer;
    };
    jest.spyOn(api.login.post, 'Login').mockImplementation(answerLate);
    jest.spyOn(api.login.post, 'LoginFacebook').mockImplementation(answerLate);
    await logIn();
    expect(GetUserId()).toBe(1001);
    expect(NavigateForLoggedInUser).not.toHaveBeenCalled();
  });
});
