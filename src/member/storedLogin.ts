import { loginIsCompleted } from '@/analytics/milestones';
import { api } from '@/api/api';
import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { hasNoAnswer } from '@/api/errors';
import { isOffline } from '@/api/services/onceOnly';
import { NavigateAfterLogin, NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';
import { pause } from '@/platform/pause';
import { SetABTest } from './experiment';
import { genericErrorCaller } from './genericErrorCaller';
import { GetJWT } from './jwtStorage';
import { forgetLaterLogin, isAtTheDoor, logInLater } from './laterLogin';
import { readAccessToken } from './loginEntries';
import {
  enter,
  forgetCampaign,
  forgetLogin,
  isRefusal,
  keepLogin,
  returnToRegistration,
  unfinishedLogin,
} from './logins';
import { noteStep } from './noteStep';
import { SetLastTriedLoginMethod } from './postLogin';
import { deviceLoginArguments } from './requestDeviceFields';
import { SaveSessionActions } from './sessionActions';

/** How long a start waits for its first answer before the member gets the entry screens. */
const patience = 15_000;

/** Milliseconds between the tries of a start that hears nothing: on a weak line the next one may get through. */
const pauses = [1000, 2000];

/**
 * How old a question asked ahead may be: then the line has stalled, or a dialog has stood open. Less than the start
 * waits for news of a version.
 */
const longestLead = 4500;

/** Whether an answer still counts. */
type IsWanted = () => boolean;
/** Why it isn't decided yet whether the member gets in: no failure at all while no answer comes. */
type Undecided = { failure: unknown } | undefined;

function openTheDoor(): void {
  // A later try leaves the member where they are when it fails.
  if (!isAtTheDoor()) NavigateToLandingOrLogin();
}

async function refuse(): Promise<void> {
  forgetLaterLogin();
  await forgetLogin();
  openTheDoor();
}

type AskSession = typeof api.session.get.LoginSession;
const askSessionNow: AskSession = () => api.session.get.LoginSession();

/**
 * Asks for the session while the start still looks for a newer version: the member waits once less. Until the
 * start goes on, the answer changes nothing; one that didn't come, or is no longer hers, is asked for anew.
 */
export function askSessionAhead(): AskSession {
  const jwt = GetJWT();
  if (!jwt) return askSessionNow;
  const start = Date.now();
  const early = askSessionNow();
  // Nobody comes for it behind a required update.
  early.catch(() => {});
  return () =>
    jwt === GetJWT() && Date.now() - start < longestLead
      ? early.catch((failure) => {
          if (hasNoAnswer(failure)) return askSessionNow();
          throw failure;
        })
      : askSessionNow();
}

async function goOnWithSession(isWanted: IsWanted, askSession: AskSession): Promise<Undecided> {
  try {
    const { session, active_ab_test } = await askSession();
    if (!isWanted()) return undefined;
    forgetLaterLogin();
    void SaveSessionActions(session);
    noteStep('Session Login Başarılı', 'AuthloadingScreen 6');
    await SetABTest(active_ab_test);
    NavigateAfterLogin();
  } catch (failure) {
    if (!isWanted()) return undefined;
    const unfinished = unfinishedLogin(failure);
    if (!unfinished) return { failure };
    noteStep('Otomatik Login Başarılı', 'AuthloadingScreen6.5');
    returnToRegistration({ ...unfinished, jwt: GetJWT() });
  }
  return undefined;
}

async function logInWithToken(token: string, isWanted: IsWanted): Promise<Undecided> {
  SetLastTriedLoginMethod('AutoLogin');
  try {
    const answer = await api.login.post.LoginAccessToken(token, ...deviceLoginArguments(''));
    if (!isWanted()) return undefined;
    void forgetCampaign();
    await keepLogin(answer);
    enter(answer);
    noteStep('Otomatik Login Başarılı', 'AuthloadingScreen 10');
    loginIsCompleted({ autoLogin: true, userId: answer.user_id });
    NavigateAfterLogin();
  } catch (failure) {
    if (!isWanted()) return undefined;
    const unfinished = unfinishedLogin(failure);
    if (unfinished) {
      await keepLogin(unfinished);
      noteStep('Otomatik Login Başarılı', 'AuthloadingScreen 11');
      returnToRegistration(unfinished);
    } else if (isRefusal(failure)) {
      noteStep('Otomatik Login Başarısız', 'AuthloadingScreen 12');
      await refuse();
    } else {
      return { failure };
    }
  }
  return undefined;
}

/** Goes on with the last session, or logs in with the stored login: a registration may have no such login. */
async function comeBack(
  accessToken: string,
  isWanted: IsWanted,
  askSession = askSessionNow,
): Promise<Undecided> {
  if (GetJWT()) {
    const undecided = await goOnWithSession(isWanted, askSession);
    if (!undecided || hasNoAnswer(undecided.failure)) return undecided;
    if (!accessToken && !isRefusal(undecided.failure)) return undecided;
  }
  if (accessToken) return logInWithToken(accessToken, isWanted);
  await refuse();
  return undefined;
}

/** Nobody is sent to the entry screens for one answer that got lost. */
async function insistOnComingBack(
  ...[accessToken, isWanted, askSession]: Parameters<typeof comeBack>
) {
  let undecided = await comeBack(accessToken, isWanted, askSession);
  for (const wait of pauses) {
    if (!undecided || !hasNoAnswer(undecided.failure) || isOffline()) break;
    await pause(wait);
    if (!isWanted()) return undefined;
    undecided = await comeBack(accessToken, isWanted);
  }
  return undecided;
}

/** The member waits at the entry screens, where the same is tried again by and by. Gives when that still counts. */
function waitAtTheDoor({ failure }: { failure: unknown }): IsWanted {
  const isWanted = logInLater(async () => {
    const accessToken = await readAccessToken();
    if (isWanted()) await comeBack(accessToken, isWanted);
  });
  if (failure === undefined || hasNoAnswer(failure)) void genericErrorCaller();
  else ErrorSystemShowErrorWithErrorCode(EAppErrorID.AUTH_LOADING_01);
  openTheDoor();
  return isWanted;
}

/** Logs in with the given login or the stored one. */
export async function authLogin(accessToken?: string): Promise<void> {
  const undecided = await logInWithToken(accessToken ?? (await readAccessToken()), () => true);
  if (undecided) waitAtTheDoor(undecided);
}

/** Whether this phone has somebody to let in again. */
export const hasStoredLogin = async () => Boolean(GetJWT() || (await readAccessToken()));

/** At the start: back in with what the last login left on the phone, or on to the entry screens. */
export async function logInByItself(askSession: AskSession): Promise<void> {
  noteStep('Otomatik Login Deneniyor', 'AuthloadingScreen 5', 'process');
  if (!(await hasStoredLogin())) {
    noteStep('Session login başarısız, access token ve refresh token yok', 'AuthloadingScreen 7');
    NavigateToLandingOrLogin();
    return;
  }
  const accessToken = await readAccessToken();
  let isWanted: IsWanted = () => true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<Undecided>((resolve) => {
    timer = setTimeout(() => resolve({ failure: undefined }), patience);
  });
  // An answer that comes after all still lets the member in.
  const undecided = await Promise.race([
    insistOnComingBack(accessToken, () => isWanted(), askSession),
    silence,
  ]);
  clearTimeout(timer);
  if (undecided) isWanted = waitAtTheDoor(undecided);
}
