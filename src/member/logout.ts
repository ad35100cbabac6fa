import { api } from '@/api/api';
import { NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';
import { SetInitialURLWaitingAction } from '@/navigation/waitingAction';
import { dispatchWithPromise } from '@/store/store';
import { clearDeviceStorage } from './clearDeviceStorage';
import { ClearJWT } from './jwtStorage';
import { forgetLaterLogin } from './laterLogin';

let running: Promise<void> | undefined;

async function run(leave: () => void): Promise<void> {
  // Whatever the server says, this device forgets the member, and doesn't wait to hear it. The request has
  // taken its bearer along.
  api.authorization.post.Logout({ logout_reason: 'logout' }).catch(() => {});
  forgetLaterLogin();
  SetInitialURLWaitingAction(undefined);
  await clearDeviceStorage();
  ClearJWT();
  await dispatchWithPromise({ type: 'ClearStorage', object: false });
  leave();
}

/** Whether a logout is on its way: from then on nothing may be kept for the member. */
export const isLeaving = () => running !== undefined;

/** Logs the member out and leaves for the entry screens. Asked for again while it runs, it runs once. */
export function LogoutTheUser(leave: () => void = NavigateToLandingOrLogin): Promise<void> {
  running ??= run(leave).finally(() => {
    running = undefined;
  });
  return running;
}
