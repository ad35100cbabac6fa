/*
 * Runs the Facebook and Apple entries against mocked services and checks where each refusal leads:
 * to a renewal, a new question, a login or a message. `refusal` puts its code into the message, so
 * what `told` returns shows which refusal the member read. The last call of `setBusy` shows
 * whether the page was left free.
 */
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import { currentDialog, removeDialog } from '@/platform/screen/dialogQueue';
import { appleSignIn } from '@/platform/services/appleSignIn';
import { facebook } from '@/platform/services/facebook';
import { store } from '@/store/store';
import { logInWithApple, signUpWithApple } from './appleEntry';
import { enterWithFacebook } from './facebookEntry';

jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

const refusal = (errorCode: number) =>
  new QuillhavenError({
    rawError: null,
    errorCode,
    status: 200,
    message: '',
    payloadFromBackend: { error_code: errorCode, error_detail_message: `No ${errorCode}` },
    errorObject: { title: '', error: new Error(), extra: null },
  });

/**
 * Both accesses belong to the same user and differ in the token, which tells the two posts apart.
 */
const old = { userId: 'fb-7', accessToken: 'old' };
const fresh = { userId: 'fb-7', accessToken: 'fresh' };
const setBusy = jest.fn();
const joinWithFacebook = () => enterWithFacebook({ from: 'login', gender: 1, caller: { setBusy } });
/** What the member reads; the dialog comes a moment after the page is free. */
async function told() {
  await new Promise(setImmediate);
  const dialog = currentDialog();
  // Removed once read, so that a second `told` in the same test doesn't find the former dialog
  // again.
  if (dialog) removeDialog(dialog.id);
  return dialog && 'message' in dialog ? dialog.message : undefined;
}

beforeEach(() => {
  jest.restoreAllMocks();
  // One `setBusy` serves all tests, so its calls are cleared before each.
  setBusy.mockReset();
  jest.spyOn(facebook, 'currentAccess').mockResolvedValue(old);
});

test('an access that is too old is renewed once, never in a loop', async () => {
  // Refuses the renewed access as well, so a loop would show as more than two posts.
  const register = jest.spyOn(api.signUp.post, 'RegisterFacebook').mockRejectedValue(refusal(1538));
  const renew = jest.spyOn(facebook, 'renewAccess').mockResolvedValue(fresh);
  await joinWithFacebook();
  expect(register.mock.calls.map(([body]) => body.facebook_access_token)).toEqual(['old', 'fresh']);
  expect(renew).toHaveBeenCalledTimes(1);
  expect(setBusy).toHaveBeenLastCalledWith(false);
  expect(await told()).toBe('No 1538');
});

test('an access that cannot be renewed is asked for anew', async () => {
  const register = jest.spyOn(api.signUp.post, 'RegisterFacebook').mockRejectedValue(refusal(1538));
  jest.spyOn(facebook, 'renewAccess').mockRejectedValue(new Error('offline'));
  // The failed renewal leaves no access, so the entry has to ask; null plays the member who
  // cancels.
  const ask = jest.spyOn(facebook, 'logIn').mockResolvedValue(null);
  await joinWithFacebook();
  expect(register).toHaveBeenCalledTimes(1);
  expect(ask).toHaveBeenCalledWith(['email', 'user_photos', 'public_profile']);
  expect(setBusy).toHaveBeenLastCalledWith(false);
  // The cancel ends the entry quietly, and the 1538 from before is not shown either.
  expect(await told()).toBeUndefined();
});

test('a known member is logged in, once the app can do so', async () => {
  jest.spyOn(api.signUp.post, 'RegisterFacebook').mockRejectedValue(refusal(1533));
  // This half has to come before the dispatch below: while the store holds no login function, 1533
  // ends in the general error.
  await joinWithFacebook();
  expect(setBusy).toHaveBeenLastCalledWith(false);
  expect(await told()).toBe('No 1533');

  const logIn = jest.fn();
  store.dispatch({ type: 'FunctionsAuthLoginFacebook', object: logIn });
  await joinWithFacebook();
  expect(logIn).toHaveBeenCalledWith(
    { source: '', facebook_user_id: 'fb-7', facebook_access_token: 'old' },
    { setBusy },
  );
  // The login has taken the caller over and would have to free it; the mock doesn't, so the page
  // stays busy.
  expect(setBusy).toHaveBeenLastCalledWith(true);
  expect(await told()).toBeUndefined();
});

// The empty access fails `usable` and brings the error code of the login page, while null is a
// cancel and stays silent.
test.each([
  ['agrees but gives no access', { userId: '', accessToken: '' }, /A-20013/],
  ['cancels', null, undefined],
])('a member who %s with Facebook can press again', async (_name, access, message) => {
  // Without a current access the entry has to go through `logIn`.
  jest.spyOn(facebook, 'currentAccess').mockResolvedValue(null);
  jest.spyOn(facebook, 'logIn').mockResolvedValue(access);
  const register = jest.spyOn(api.signUp.post, 'RegisterFacebook');
  await joinWithFacebook();
  expect(register).not.toHaveBeenCalled();
  expect(setBusy).toHaveBeenLastCalledWith(false);
  if (message) expect(await told()).toMatch(message);
  else expect(await told()).toBeUndefined();
});

const credential = {
  user: 'apple-7',
  email: null,
  fullName: null,
  identityToken: 'secret-identity',
  authorizationCode: null,
};

test('a known Apple member is logged in with the same credential, or told of the sign-up', async () => {
  const ask = jest.spyOn(appleSignIn, 'signIn').mockResolvedValue(credential);
  jest.spyOn(api.signUp.post, 'RegisterApple').mockRejectedValue(refusal(3111));
  const logIn = jest.spyOn(api.login.post, 'LoginApple').mockRejectedValue(refusal(5));
  await signUpWithApple({ isAgreed: true, gender: 0 });
  // The login reuses the credential of the sign-up, so the member faces Apple's question once.
  expect(ask).toHaveBeenCalledTimes(1);
  // The credential travels as a JSON string. Had no login been sent, the empty fallback would make
  // `JSON.parse` throw and the test fail.
  expect(JSON.parse(logIn.mock.calls[0]?.[0] ?? '')).toEqual(credential);
  // The login was refused with 5, yet the member reads the sign-up's 3111.
  expect(await told()).toBe('No 3111');
});

test('a failure at Apple’s side is reported without the credential', async () => {
  globalThis.velvanoTest = {};
  // The error carries the credential itself, so a report that wrote out the whole error would
  // contain 'secret-identity'.
  const failure = Object.assign(new Error('broken'), { code: 'ERR_X', credential });
  jest.spyOn(appleSignIn, 'signIn').mockRejectedValue(failure);
  await logInWithApple();
  const reports = JSON.stringify(globalThis.velvanoTest?.asked);
  // Cleared before the expectations, so that a failing one doesn't leave the global set for other
  // tests.
  globalThis.velvanoTest = undefined;
  expect(reports).toContain('AppleLoginError');
  expect(reports).toContain('ERR_X');
  expect(reports).not.toContain('secret-identity');
  expect(await told()).toBeUndefined();
});
