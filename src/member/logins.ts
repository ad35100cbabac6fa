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
import { forgetTraces } from './forgetTraces';
import { genericErrorCaller } from './genericErrorCaller';
import { ClearJWT, SaveJWT } from './jwtStorage';
import { beginEntry, forgetLaterLogin } from './laterLogin';
import { removeStoredLogin, storeTokens } from './loginEntries';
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
    pushMessages.takeLaunchMessage();
    forgetTraces();
    store.dispatch({ type: 'ClearStorage', object: false });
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
export async function keepUnfinishedLogin(answer: UnfinishedLogin): Promise<void> {
  await dropStoredLogin();
  await keepLogin(answer);
}

/** The phone no longer lets anybody in by itself, nor shows whoever finds it what came for its member. */
export async function forgetLogin(): Promise<void> {
  ClearJWT();
  facebook.logOut();
  forgetTraces();
  store.dispatch({ type: 'ClearStorage', object: false });
  await dropStoredLogin();
}

const forget = (keys: string[]) => Promise.allSettled(keys.map((key) => storage.remove(key)));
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

/** Logs in with an e-mail address or a phone number. */
export async function classicLogin(
  credentials: Credentials | undefined,
  caller: LoginCaller | undefined,
): Promise<void> {
  if (!credentials || !caller) return;
  const isWanted = beginEntry();
  SetLastTriedLoginMethod('MailOrPhone');
  try {
    const answer = await api.login.post.Login(
      credentials.email,
      credentials.password,
      ...deviceLoginArguments('unknown'),
    );
    if (!isWanted()) return;
    void forgetCampaign();
    void forget(['sessionId', 'accessToken', 'identifier']);
    await keepLogin(answer);
    enter(answer);
    noteStep('Classic Login Başarılı', 'AuthloadingScreen 14');
    NavigateForLoggedInUser();
  } catch (failure) {
    if (!isWanted()) return;
    const unfinished = unfinishedLogin(failure);
    if (unfinished) {
      await keepUnfinishedLogin(unfinished);
      noteStep('Otomatik Login Başarılı', 'AuthloadingScreen 15');
      returnToRegistration(unfinished);
    } else {
      noteStep('Classic Login Başarısız', 'AuthloadingScreen 16');
      // Busy until the member is told: finding out why no answer came takes seconds on a weak signal.
      await genericErrorCaller(answerOf(failure));
    }
  } finally {
    caller.setBusy(false);
  }
}

/** Logs in a member who is known to the server by their Facebook account. */
export async function authLoginFacebook(
  credentials: FacebookCredentials | undefined,
  caller: LoginCaller | undefined,
): Promise<void> {
  if (!credentials || !caller) return;
  const isWanted = beginEntry();
  SetLastTriedLoginMethod('Facebook');
  try {
    const answer = await api.login.post.LoginFacebook(
      credentials.facebook_user_id,
      credentials.facebook_access_token,
      ...deviceLoginArguments('unknown'),
    );
    if (!isWanted()) return;
    await keepLogin(answer);
    enter(answer);
    noteStep('Facebook Login Başarılı', 'AuthloadingScreen 17');
    NavigateForLoggedInUser();
  } catch (failure) {
    if (!isWanted()) return;
    const unfinished = unfinishedLogin(failure);
    if (unfinished) {
      await keepUnfinishedLogin(unfinished);
      noteStep('Otomatik Login Başarılı', 'AuthloadingScreen 18');
      returnToRegistration(unfinished, unfinished.session?.session);
    } else {
      noteStep('Type 1 - Facebook Login Başarısız', 'AuthloadingScreen 19');
      // The member stays at the entry screen that asked, with what they have typed there.
      await genericErrorCaller(answerOf(failure));
    }
  } finally {
    caller.setBusy(false);
  }
}
