import { api } from '@/api/api';
import { SetQuillhavenSettingsAfterRehydrate } from '@/api/QuillhavenAPISetup';
import { SetAdvertisingIdByTrackingStatus } from '@/member/advertisingId';
import { CountAppLaunch } from '@/member/countAppLaunch';
import { tellEarlierLogout } from '@/member/logout';
import { askSessionAhead, hasStoredLogin, logInByItself } from '@/member/storedLogin';
import { NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';
import { isIOS } from '@/platform/platform';
import { leaveBreadcrumb, notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { changePersisted } from '@/store/changePersisted';
import { CookieStore } from '@/store/cookies';
import { restorePersistedSlices } from '@/store/persistence';
import { store } from '@/store/store';
import { CheckUpdates, stopLate } from './checkUpdates';
import { loadLoggedInArea } from './loadLoggedInArea';
import { GetInstallReferrer, GetLocalizeObject, inTime, runStartUpSteps } from './startUpSteps';

/** Tells the server of the first start after an install, once. One that ends too early leaves it to the next. */
async function noteFirstOpen(): Promise<void> {
  if (store.getState().persisted.firstOpen) await inTime(GetInstallReferrer);
  const { firstOpen, deviceInfo } = store.getState().persisted;
  if (!firstOpen) return;
  changePersisted({ firstOpen: false, firstOpenTime: Date.now() });
  const sent = isIOS()
    ? api.log.post.LogsPostInstallIOS(deviceInfo.getUniqueId)
    : api.log.post.LogsPostInstallAndroid(deviceInfo.getUniqueId, deviceInfo.getInstallReferrer);
  sent.catch(() => {});
}

async function run(): Promise<void> {
  await restorePersistedSlices();
  CookieStore.removeExpired();
  SetQuillhavenSettingsAfterRehydrate();
  void CountAppLaunch();
  // Comes while the phone and the server are asked; the area asks again for what didn't arrive.
  if (await hasStoredLogin()) loadLoggedInArea().catch(() => {});
  else void tellEarlierLogout();
  await runStartUpSteps();
  leaveBreadcrumb('Uygulama Açıldı', { type: 'navigation', component: 'AuthloadingScreen 1' });
  void noteFirstOpen();
  await inTime(SetAdvertisingIdByTrackingStatus);
  const updates = CheckUpdates();
  const askSession = askSessionAhead();
  if (await updates) await logInByItself(askSession);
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
