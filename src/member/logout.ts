import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import { GetAuthorisationToken } from '@/api/platformConfig';
import { NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';
import { SetInitialURLWaitingAction } from '@/navigation/waitingAction';
import { secureStorage } from '@/platform/storage/secureStorage';
import { IsUserHasSession } from '@/store/session';
import { clearDeviceStorage } from './clearDeviceStorage';
import { forgetSession } from './forgetTraces';
import { ClearJWT } from './jwtStorage';
import { forgetLaterLogin } from './laterLogin';

let running: Promise<void> | undefined;

async function forget(leave: () => void): Promise<void> {
  forgetLaterLogin();
  SetInitialURLWaitingAction(undefined);
  await clearDeviceStorage();
  ClearJWT();
  forgetSession();
  leave();
}

/** Whether the member is on the way out: from then on nothing may be kept for them. */
export const isLeaving = () => running !== undefined;

/** Whatever ends the membership or the login: this device keeps nothing of the member, and `leave` goes on. */
export function ForgetTheUser(leave: () => void): Promise<void> {
  running ??= forget(leave).finally(() => {
    running = undefined;
  });
  return running;
}

const firstPause = 5_000;
const longestPause = 60_000;

async function hasHeard(bearer: string): Promise<boolean> {
  try {
    await api.authorization.post.Logout({ logout_reason: 'logout' }, bearer);
    return true;
  } catch (failure) {
    return !(failure instanceof QuillhavenError) || failure.status !== 0;
  }
}

/**
 * Until the server knows, it goes on sending the member's messages to this phone. Without an answer it is told
 * again, after a restart too, until somebody comes in: then it hears of the phone by their login.
 */
async function tellServer(bearer = GetAuthorisationToken()): Promise<void> {
  await secureStorage.set('untoldLogout', bearer).catch(() => {});
  for (let pause = firstPause; !(await hasHeard(bearer)); pause *= 2) {
    await new Promise((resolve) => setTimeout(resolve, Math.min(pause, longestPause)));
    if (IsUserHasSession()) break;
  }
  await secureStorage.remove('untoldLogout').catch(() => {});
}

/** At a start without a login: the app may have been closed before the server heard of the last logout. */
export async function tellEarlierLogout(): Promise<void> {
  const bearer = await secureStorage.get('untoldLogout').catch(() => null);
  if (bearer) await tellServer(bearer);
}

/** Logs the member out and leaves for the entry screens. Asked for again while it runs, it runs once. */
export function LogoutTheUser(leave: () => void = NavigateToLandingOrLogin): Promise<void> {
  if (!running) {
    // Whatever the server says, this device forgets the member, and doesn't wait to hear it.
    void tellServer();
  }
  return ForgetTheUser(leave);
}
