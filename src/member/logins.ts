import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import type { LoginAnswer, SessionObject } from '@/api/records';
import { NavigateForLoggedInUser, NavigateToRegistration } from '@/navigation/NavigationFunctions';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { facebook } from '@/platform/services/facebook';
import { pushMessages } from '@/platform/services/pushMessages';
import { storage } from '@/platform/storage/storage';
import { GenerateSessionObjectWithMinimumValue } from '@/store/session';
import type { Credentials, FacebookCredentials, LoginCaller } from '@/store/slices/functions';
import { store } from '@/store/store';
import { SetABTest } from './experiment';
import { forgetSession, forgetTraces } from './forgetTraces';
import { genericErrorCaller } from './genericErrorCaller';
import { ClearJWT, SaveJWT } from './jwtStorage';
import { beginEntry, forgetLaterLogin } from './laterLogin';
import { olderKeys, removeStoredLogin, storeTokens } from './loginEntries';
import { noteStep } from './noteStep';
import { GetLastKnownUserId, SetLastTriedLoginMethod } from './postLogin';
import { deviceLoginArguments } from './requestDeviceFields';
import { SaveSessionActions } from './sessionActions';

const registrationUnfinished = 1371;

/** An unfinished registration is a failure that carries a login answer all the same. */
type UnfinishedLogin = Partial<LoginAnswer>;
export const unfinishedLogin = (failure: unknown): UnfinishedLogin | undefined =>
  failure instanceof QuillhavenError && failure.errorCode === registrationUnfinished
    ? ((failure.payloadFromBackend?.data ?? {}) as UnfinishedLogin)
    : undefined;

const answerOf = (failure: unknown) =>
  failure instanceof QuillhavenError ? failure.payloadFromBackend : null;

/** The server's own "no" to a stored login, as against a failure that says nothing about it. */
export function isRefusal(failure: unknown): boolean {
  if (!(failure instanceof QuillhavenError)) return false;
  const { status, payloadFromBackend } = failure;
  const body: unknown = payloadFromBackend;
  // A hotel's sign-in page answers with 200 too, and a filter's page with 403, but not with an envelope.
  const isForeignPage = typeof body === 'string' && body !== '';
  const resultCode: unknown = payloadFromBackend?.result_code;
  return (
    (!isForeignPage && (status === 401 || status === 403)) ||
    (status === 200 && typeof resultCode === 'number' && resultCode !== 1)
  );
}

/** Somebody comes in. If it is not the last member, nothing of the last one may show. */
export function makeRoomFor(userId: number | undefined): void {
  forgetLaterLogin();
  const last = GetLastKnownUserId();
  if (last > 0 && userId !== undefined && last !== userId) {
    if (store.getState().persisted.lastTriedLoginMethod !== 'Facebook') facebook.logOut();
    // A message to the last member that started the app leads this one nowhere.
    void pushMessages.takeLaunchMessage();
    forgetTraces();
    forgetSession();
  }
}

const dropStoredLogin = (): Promise<void> =>
  removeStoredLogin().catch((error: unknown) =>
    notifyBugsnagAboutError(error, 'removeStoredLogin', {}),
  );

/**
 * Storage that fails costs the member the next automatic login, not this one. An earlier member's login
 * must not stay in its place.
 */
export async function keepLogin(answer: UnfinishedLogin): Promise<void> {
  try {
    await storeTokens(answer);
  } catch (error) {
    notifyBugsnagAboutError(error, 'storeTokens', {});
    await dropStoredLogin();
  }
}

/** A registration that was left comes without a login at times; an earlier member's must not serve for it. */
async function keepUnfinishedLogin(answer: UnfinishedLogin): Promise<void> {
  await dropStoredLogin();
  await keepLogin(answer);
}

/** The phone no longer lets anybody in by itself, nor shows whoever finds it what came for its member. */
export async function forgetLogin(): Promise<void> {
  ClearJWT();
  facebook.logOut();
  forgetTraces();
  forgetSession();
  await dropStoredLogin();
}

export function forgetOlderEntries(): void {
  for (const key of olderKeys) void storage.remove(key).catch(() => {});
}
export const forgetCampaign = () => storage.set('utmSourceJSON', '').catch(() => {});

export function enter(answer: LoginAnswer): void {
  makeRoomFor(answer.user_id);
  SaveJWT(answer.jwt);
  void SetABTest(answer.active_ab_test);
  void SaveSessionActions(answer.session.session);
}

/** Goes on with the registration questions of a member who left them. */
export function returnToRegistration(
  { jwt, active_ab_test, user_id }: UnfinishedLogin,
  session?: SessionObject,
): void {
  makeRoomFor(user_id);
  if (jwt !== undefined) SaveJWT(jwt);
  void SetABTest(active_ab_test);
  void SaveSessionActions(session ?? GenerateSessionObjectWithMinimumValue(user_id ?? 0));
  NavigateToRegistration(true);
}

type WayIn = {
  method: 'MailOrPhone' | 'Facebook' | 'Apple';
  ask: () => Promise<LoginAnswer>;
  letIn: (answer: LoginAnswer) => Promise<void>;
  /** The member has left the registration before its end. */
  goOn: (unfinished: UnfinishedLogin) => void;
  /** Ends once the member is told: finding out why no answer came takes seconds on a weak signal. */
  fail: (failure: unknown) => Promise<void>;
};

/** One try to log in, whichever way. What ends after another one has begun counts no more. */
export async function tryToLogIn({ method, ask, letIn, goOn, fail }: WayIn): Promise<void> {
  const isWanted = beginEntry();
  SetLastTriedLoginMethod(method);
  try {
    const answer = await ask();
    if (isWanted()) await letIn(answer);
  } catch (failure) {
    if (!isWanted()) return;
    const unfinished = unfinishedLogin(failure);
    if (unfinished) {
      await keepUnfinishedLogin(unfinished);
      goOn(unfinished);
    } else {
      await fail(failure);
    }
  }
}

/** Logs in with an e-mail address or a phone number. */
export async function classicLogin(
  credentials: Credentials | undefined,
  caller: LoginCaller | undefined,
): Promise<void> {
  if (!credentials || !caller) return;
  const { email, password } = credentials;
  await tryToLogIn({
    method: 'MailOrPhone',
    ask: () => api.login.post.Login(email, password, ...deviceLoginArguments('unknown')),
    async letIn(answer) {
      void forgetCampaign();
      forgetOlderEntries();
      await keepLogin(answer);
      enter(answer);
      noteStep('Classic Login Başarılı', 'AuthloadingScreen 14');
      NavigateForLoggedInUser();
    },
    goOn(unfinished) {
      noteStep('Otomatik Login Başarılı', 'AuthloadingScreen 15');
      returnToRegistration(unfinished);
    },
    fail(failure) {
      noteStep('Classic Login Başarısız', 'AuthloadingScreen 16');
      return genericErrorCaller(answerOf(failure));
    },
  }).finally(() => caller.setBusy(false));
}

/** Logs in a member who is known to the server by their Facebook account. */
export async function authLoginFacebook(
  credentials: FacebookCredentials | undefined,
  caller: LoginCaller | undefined,
): Promise<void> {
  if (!credentials || !caller) return;
  const { facebook_user_id: id, facebook_access_token: token } = credentials;
  await tryToLogIn({
    method: 'Facebook',
    ask: () => api.login.post.LoginFacebook(id, token, ...deviceLoginArguments('unknown')),
    async letIn(answer) {
      await keepLogin(answer);
      enter(answer);
      noteStep('Facebook Login Başarılı', 'AuthloadingScreen 17');
      NavigateForLoggedInUser();
    },
    goOn(unfinished) {
      noteStep('Otomatik Login Başarılı', 'AuthloadingScreen 18');
      returnToRegistration(unfinished, unfinished.session?.session);
    },
    fail(failure) {
      noteStep('Type 1 - Facebook Login Başarısız', 'AuthloadingScreen 19');
      return genericErrorCaller(answerOf(failure));
    },
  }).finally(() => caller.setBusy(false));
}
