import { api } from '@/api/api';
import { NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';
import { dispatchWithPromise } from '@/store/store';
import { clearDeviceStorage } from './clearDeviceStorage';
import { ClearJWT } from './jwtStorage';

let running: Promise<void> | undefined;

async function run(leave: () => void): Promise<void> {
  // Whatever the server says, and also when it says nothing, this device forgets the member.
  await api.authorization.post.Logout({ logout_reason: 'logout' }).catch(() => {});
  await clearDeviceStorage();
  ClearJWT();
  await dispatchWithPromise({ type: 'ClearStorage', object: false });
  leave();
}

/** Logs the member out and leaves for the entry screens. Asked for again while it runs, it runs once. */
export function LogoutTheUser(leave: () => void = NavigateToLandingOrLogin): Promise<void> {
  running ??= run(leave).finally(() => {
    running = undefined;
  });
  return running;
}
