/*
 * Checks that an answer which arrives after somebody else's session has begun changes neither the
 * user id nor the JWT, and opens no dialog. Each way in runs twice against mocked requests, first
 * accepted and then refused. The mocks themselves start the other session while the entry is
 * waiting.
 */
import { api } from '@/api/api';
import { startRegistration } from '@/components/registration/startRegistration';
import { GetJWT } from '@/member/jwtStorage';
import { SaveSessionForRegistrationAction } from '@/member/sessionActions';
import { currentDialog } from '@/platform/screen/dialogQueue';
import { appleSignIn } from '@/platform/services/appleSignIn';
import { facebook } from '@/platform/services/facebook';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import { logInWithApple, signUpWithApple } from './appleEntry';
import { enterWithFacebook } from './facebookEntry';

jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

const tokens = { access_token: 'late', refresh_token: 'late', jwt: 'late', active_ab_test: '' };
const signedUp = { ...tokens, user_id: 7, facebook_extended_access_token: '' };
const caller = { setBusy: () => {} };
const credential = {
  user: 'apple-7',
  email: null,
  fullName: null,
  identityToken: null,
  authorizationCode: null,
};

test.each([
  ['a Facebook sign-up', () => enterWithFacebook({ from: 'login', gender: 1, caller })],
  ['an Apple sign-up', () => signUpWithApple({ isAgreed: true, gender: 0 })],
  ['an Apple login', logInWithApple],
  ['an e-mail sign-up', () => startRegistration({ mailOrPhone: 'elif', gender: 'woman' })],
])('a late answer to %s leaves alone whoever has come in another way', async (_name, enter) => {
  jest.spyOn(facebook, 'currentAccess').mockResolvedValue({ userId: 'fb-7', accessToken: 'x' });
  jest.spyOn(appleSignIn, 'signIn').mockResolvedValue(credential);
  for (const isRefused of [false, true]) {
    // Dispatched in each round, since the accepted one leaves the session of 1001 behind.
    store.dispatch({ type: 'ClearStorage', object: false });
    const answerLate = async (): Promise<never> => {
      // The other member comes in here, after the entry has sent its request and before it sees
      // the answer.
      SaveSessionForRegistrationAction(1001);
      if (isRefused) throw new Error('refused');
      return signedUp as never;
    };
    jest.spyOn(api.signUp.post, 'Register').mockImplementation(answerLate);
    jest.spyOn(api.signUp.post, 'RegisterFacebook').mockImplementation(answerLate);
    jest.spyOn(api.signUp.post, 'RegisterApple').mockImplementation(answerLate);
    jest.spyOn(api.login.post, 'LoginApple').mockImplementation(answerLate);
    await enter();
    // An entry that went on regardless would leave 7 and 'late' here, or an error dialog in the
    // refused round. The JWT stays empty because the other session is saved without one.
    expect([GetUserId(), GetJWT(), currentDialog()]).toEqual([1001, '', undefined]);
  }
});
