import { api } from '@/api/api';
import { SetQuillhavenSettingsAfterRehydrate } from '@/api/QuillhavenAPISetup';
import { SetAdvertisingIdByTrackingStatus } from '@/member/advertisingId';
import { CountAppLaunch } from '@/member/countAppLaunch';
import { SetABTest } from '@/member/experiment';
import { GetJWT } from '@/member/jwtStorage';
import { readAccessToken } from '@/member/loginEntries';
import { authLogin, returnToRegistration, unfinishedLogin } from '@/member/logins';
import { SaveSessionActions } from '@/member/sessionActions';
import { NavigateAfterLogin, NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';
import { isIOS } from '@/platform/platform';
import { leaveBreadcrumb, notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { CookieStore } from '@/store/cookies';
import { restorePersistedSlices } from '@/store/persistence';
import { store } from '@/store/store';
import { CheckUpdates, stopLate } from './checkUpdates';
import { loadLoggedInArea } from './loadLoggedInArea';
import { GetLocalizeObject, inTime, runStartUpSteps } from './startUpSteps';

const log = (message: string, component: string, type = 'log') =>
  leaveBreadcrumb(message, { type, component });

/** Tells the server of the first start after an install, once. */
function noteFirstOpen(): void {
  const { firstOpen, deviceInfo } = store.getState().persisted;
  if (!firstOpen) return;
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [
      { key: 'firstOpen', value: false },
      { key: 'firstOpenTime', value: Date.now() },
    ],
  });
  const sent = isIOS()
    ? api.log.post.LogsPostInstallIOS(deviceInfo.getUniqueId)
    : api.log.post.LogsPostInstallAndroid(deviceInfo.getUniqueId, deviceInfo.getInstallReferrer);
  sent.catch(() => {});
}

/** Goes on with the last session, or logs in with the stored login, or opens the entry screens. */
async function logInByItself(): Promise<void> {
  log('Otomatik Login Deneniyor', 'AuthloadingScreen 5', 'process');
  const accessToken = await readAccessToken();
  if (!accessToken) {
    log('Session login başarısız, access token ve refresh token yok', 'AuthloadingScreen 7');
    NavigateToLandingOrLogin();
    return;
  }
  // Comes while the server looks at the login; the area asks again for what didn't arrive.
  loadLoggedInArea().catch(() => {});
  if (!GetJWT()) {
    await authLogin(accessToken);
    return;
  }
  try {
    const { session, active_ab_test } = await api.session.get.LoginSession();
    void SaveSessionActions(session);
    log('Session Login Başarılı', 'AuthloadingScreen 6');
    await SetABTest(active_ab_test);
    NavigateAfterLogin();
  } catch (failure) {
    const unfinished = unfinishedLogin(failure);
    if (unfinished) {
      log('Otomatik Login Başarılı', 'AuthloadingScreen6.5');
      returnToRegistration({ ...unfinished, jwt: GetJWT() });
    } else {
      await authLogin(accessToken);
    }
  }
}

async function run(): Promise<void> {
  await restorePersistedSlices();
  CookieStore.removeExpired();
  SetQuillhavenSettingsAfterRehydrate();
  void CountAppLaunch();
  await runStartUpSteps();
  log('Uygulama Açıldı', 'AuthloadingScreen 1', 'navigation');
  noteFirstOpen();
  await inTime(SetAdvertisingIdByTrackingStatus);
  if (await CheckUpdates()) await logInByItself();
}

let running: Promise<void> | undefined;

/** Nobody is left on the splash, whatever goes wrong. */
function openTheDoor(error: unknown): void {
  notifyBugsnagAboutError(error, 'startUp', {});
  NavigateToLandingOrLogin();
}

/** From the stored state to the first screen. Screens that mount while it runs share the one run. */
export function startUp(): Promise<void> {
  running ??= run()
    .catch(openTheDoor)
    .finally(() => {
      running = undefined;
      void stopLate();
      // Only a sign-up reads the locale's facts: the first screen doesn't wait for them.
      void inTime(GetLocalizeObject);
    });
  return running;
}
