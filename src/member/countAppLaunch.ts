import { changePersisted } from '@/store/changePersisted';
import { whenRestored } from '@/store/persistence';
import { store } from '@/store/store';
import { isEnoughTimePassed } from '@/store/time';

/** Counts at most one launch in two hours. */
export async function CountAppLaunch(): Promise<void> {
  await whenRestored();
  const { appLaunchCount, lastAppLaunchTime } = store.getState().persisted.appLaunch;
  const now = Date.now();
  if (!isEnoughTimePassed(now, lastAppLaunchTime, 2, 'hour')) return;
  changePersisted({ appLaunch: { appLaunchCount: appLaunchCount + 1, lastAppLaunchTime: now } });
}
