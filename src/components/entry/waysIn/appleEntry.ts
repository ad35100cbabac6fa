/*
 * Logs in or signs up with a credential from Apple. Both ways ask the phone for it first and end
 * quietly when none comes. The login hands its steps to `tryToLogIn` as callbacks, while a sign-up
 * needs consent, registers and opens the registration. When the server already knows the member,
 * the sign-up goes over to the login with the same credential.
 */
import { api } from '@/api/api';
import type { FailureEnvelope } from '@/api/errors';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { Language } from '@/localization/Language';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { beginEntry } from '@/member/laterLogin';
import {
  enter,
  forgetOlderEntries,
  keepLogin,
  returnToRegistration,
  tryToLogIn,
} from '@/member/logins';
import { noteStep } from '@/member/noteStep';
import { SetLastTriedLoginMethod } from '@/member/postLogin';
import { deviceLoginFields } from '@/member/requestDeviceFields';
import { NavigateAfterLogin } from '@/navigation/NavigationFunctions';
import { isIOS, osVersion } from '@/platform/platform';
import { type AppleCredential, appleSignIn } from '@/platform/services/appleSignIn';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { failureOf, openRegistration } from './openRegistration';
import { GenerateRegisterAppleServiceParameters } from './RegisterServiceParametersHelpers';

/**
 * The one sign-up failure that leads on to a login; the others are told to the member.
 */
const alreadyMember = 3111;
const firstVersion = 13;

/**
 * `parseInt` keeps the part before the first dot: '13.4' gives 13 and passes, '12.5' gives 12 and
 * does not. An unreadable version gives NaN, which fails the comparison.
 */
export const hasAppleSignIn = () => isIOS() && Number.parseInt(osVersion(), 10) >= firstVersion;

/** Reports what went wrong at Apple's side, never what the error may hold of the credential. */
function report(failure: unknown, identifier: string): void {
  // The fallback lets a null failure through, which could not be destructured; its fields then
  // read 'undefined'.
  const { name, code, message } = (failure ?? {}) as { [key: string]: unknown };
  // A request that was cancelled is no error to report.
  if (code === 'ERR_REQUEST_CANCELED') return;
  const object = { name: String(name), code: String(code), message: String(message) };
  const error = Object.assign(new Error(object.message), { name: object.name });
  notifyBugsnagAboutError(error, identifier, { object });
}

async function askForCredential(identifier: string): Promise<AppleCredential | null> {
  try {
    // The `await` matters: without it a rejection would skip this `catch` and reach the caller.
    return await appleSignIn.signIn();
  } catch (failure) {
    report(failure, identifier);
    return null;
  }
}

/** `refusal` is the answer to tell of in place of the login's own, when a sign-up led here. */
function logIn(credential: AppleCredential, refusal?: FailureEnvelope | null): Promise<void> {
  const device = deviceLoginFields();
  return tryToLogIn({
    method: 'Apple',
    ask: () =>
      api.login.post.LoginApple(
        JSON.stringify(credential),
        device.itunes_unique_vendor_identifier,
        device.device_token,
        'unknown',
        device.ios_idfa,
        device.is_limit_ad_tracking_enabled,
        device.ios_device_check_token,
      ),
    async letIn(answer) {
      // Awaited first, so that entering and navigating happen only after the login has been kept;
      // if this rejects, the steps below do not run.
      await keepLogin(answer);
      forgetOlderEntries();
      enter(answer);
      noteStep('Apple Login Başarılı', 'AppleAuthButton');
      NavigateAfterLogin();
    },
    goOn: returnToRegistration,
    // A null or missing `refusal` falls back to the login's own failure.
    fail: (failure) => genericErrorCaller(refusal ?? failureOf(failure).answer),
  });
}

export async function logInWithApple(): Promise<void> {
  const credential = await askForCredential('AppleLoginError');
  if (credential) await logIn(credential);
}

/** Signs up, or logs in with the same credential whoever the server already knows by it. */
export async function signUpWithApple({
  isAgreed,
  gender,
}: {
  isAgreed: boolean;
  gender: 0 | 1;
}): Promise<void> {
  // Checked before Apple is asked, so without consent no credential is requested.
  if (!isAgreed) {
    GenerateQuillhavenErrorFromClientFunctions(Language('landing_kvkk_error_text'));
    return;
  }
  const credential = await askForCredential('AppleRegisterError');
  if (!credential) return;
  // Begun only once there is a credential, and before the request, because the answer or error is
  // dropped if `isWanted` says no by then.
  const isWanted = beginEntry();
  SetLastTriedLoginMethod('Apple');
  try {
    const answer = await api.signUp.post.RegisterApple(
      GenerateRegisterAppleServiceParameters({
        gender,
        apple_signup_json: JSON.stringify(credential),
      }),
    );
    if (isWanted()) await openRegistration(answer);
  } catch (error) {
    if (!isWanted()) return;
    const { code, answer } = failureOf(error);
    // The sign-up's answer goes along, so if the login fails too, the member is told of that first
    // refusal.
    if (code === alreadyMember) await logIn(credential, answer);
    else await genericErrorCaller(answer);
  }
}
