import { loginIsCompleted, signUpCompleted } from '@/analytics/milestones';
import { SetClarityUserId, SetUserValuesForTrackingSystems } from '@/analytics/screenViews';
import { api } from '@/api/api';
import { pause } from '@/platform/pause';
import { isIOS } from '@/platform/platform';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { changePersisted } from '@/store/changePersisted';
import type { PostLoginData } from '@/store/persistedRecords';
import { whenRestored } from '@/store/persistence';
import { GetUserId, IsUserHasSession } from '@/store/session';
import { store } from '@/store/store';
import { isEnoughTimePassed } from '@/store/time';
import { SetABTest } from './experiment';
import { GetSession } from './sessionActions';
import { GetUserInventoryStatus } from './userInventory';

const pauseForServices = 500;

export const SetLastTriedLoginMethod = (
  method: '' | 'AutoLogin' | 'MailOrPhone' | 'Facebook' | 'Apple',
) => changePersisted({ lastTriedLoginMethod: method });

export function TriggerLoginEventForTrackers(): void {
  const { lastTriedLoginMethod } = store.getState().persisted;
  firebaseAnalytics.logEvent('ev_post_login', { method: lastTriedLoginMethod });
  SetLastTriedLoginMethod('');
}

export function ChangeLastKnownUserId(): void {
  if (!IsUserHasSession()) return;
  SetClarityUserId(GetUserId());
  changePersisted({ lastKnownUserId: String(GetUserId()) });
}

export function GetLastKnownUserId(): number {
  const id = Number.parseInt(store.getState().persisted.lastKnownUserId, 10);
  return id > 0 ? id : -1;
}

const sessionLaunchNow = () => ({
  sessionLaunchCount: store.getState().persisted.sessionLaunch.sessionLaunchCount + 1,
  lastSessionLaunchTime: Date.now(),
});

export const increaseSessionLaunchCount = () =>
  changePersisted({ sessionLaunch: sessionLaunchNow() });

/** Counts at most one session launch in two hours, with the post-login record as it was then. */
export async function CountSessionLaunch(postLoginData: PostLoginData): Promise<void> {
  await whenRestored();
  const { lastSessionLaunchTime } = store.getState().persisted.sessionLaunch;
  if (!isEnoughTimePassed(Date.now(), lastSessionLaunchTime, 2, 'hour')) return;
  changePersisted({
    sessionLaunch: sessionLaunchNow(),
    postLoginDataInSessionLaunch: postLoginData,
  });
}

const counters = {
  messageSent: 'messages_sent_count',
  photoUploadSucceed: 'photo_upload_count',
  profileVisited: 'profiles_visited_count',
  winkSent: 'winks_sent_count',
} as const;

/** Raises one activity counter until the next post-login answer replaces them all. */
export async function PostLoginDataChange({
  actionType,
  actionCount,
}: {
  actionType: keyof typeof counters;
  actionCount: number;
}): Promise<void> {
  await whenRestored();
  const { postLoginData } = store.getState().persisted;
  const counter = counters[actionType];
  changePersisted({
    postLoginData: { ...postLoginData, [counter]: postLoginData[counter] + actionCount },
  });
}

export async function RatePopUpDecisionGiven(decision: string): Promise<void> {
  await whenRestored();
  changePersisted({ rateUsDecision: decision });
}

export const SetUserValuesForRegistrationComplete = () => signUpCompleted();

async function measureConversions({ ge, gp }: PostLoginData): Promise<void> {
  if (!isIOS()) return;
  if (ge) await firebaseAnalytics.measureConversion('email', ge).catch(() => {});
  if (gp) await firebaseAnalytics.measureConversion('phone', gp).catch(() => {});
}

async function refreshSession(mode: 'firebase' | 'regComplete'): Promise<void> {
  try {
    // Nobody asked for this refresh, so nobody is told when it fails: what needs a session says so itself.
    await GetSession(true);
  } catch (failure) {
    if (mode === 'regComplete') {
      notifyBugsnagAboutError(new Error('SessionGetProblem'), 'sessionGetProlem', { failure });
    }
    return;
  }
  if (mode === 'firebase') return;
  await pause(pauseForServices);
  loginIsCompleted({ autoLogin: false, userId: GetUserId() });
  SetUserValuesForRegistrationComplete();
}

/** What follows every entry into the logged-in area, behind the member's back; a failure changes nothing. */
export async function CheckPostLogin(mode: 'firebase' | 'regComplete' = 'firebase'): Promise<void> {
  ChangeLastKnownUserId();
  const memberId = GetUserId();
  let answer: PostLoginData;
  try {
    ({ data: answer } = await api.log.post.PostLogin());
  } catch {
    return;
  }
  // Another member may have logged in while the answer was on its way.
  if (GetUserId() !== memberId || !answer) return;
  // The e-mail address and the phone number are for the measurement alone and aren't kept on the phone.
  const postLoginData = { ...answer, ge: '', gp: '' };
  changePersisted({ postLoginData });
  GetUserInventoryStatus();
  void SetABTest(postLoginData.active_ab_test);
  void CountSessionLaunch(postLoginData);
  void measureConversions(answer);
  setTimeout(SetUserValuesForTrackingSystems, pauseForServices);
  await refreshSession(mode);
}
