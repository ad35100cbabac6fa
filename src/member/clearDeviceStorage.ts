import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { facebook } from '@/platform/services/facebook';
import { storage } from '@/platform/storage/storage';
import { forgetTraces } from './forgetTraces';
import { olderKeys, removeStoredLogin } from './loginEntries';

/** Removes what the device keeps of a login. One failing key holds up no other, and it always completes. */
export async function clearDeviceStorage(): Promise<true> {
  const results = await Promise.allSettled([
    ...olderKeys.map((key) => storage.remove(key)),
    removeStoredLogin(),
    // Or the next one to press "Facebook" would be let into this member's account.
    (async () => facebook.logOut())(),
  ]);
  forgetTraces();
  const failures = results.flatMap((result) =>
    result.status === 'rejected' ? [String(result.reason)] : [],
  );
  if (failures.length > 0) {
    notifyBugsnagAboutError(new Error('clearDeviceStorage'), 'clearDeviceStorage', { failures });
  }
  return true;
}
