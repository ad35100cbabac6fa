import { notifyBugsnagAboutError, setCrashReportUser } from '@/platform/services/crashReports';
import { GetUserId, GetUserSessionObject } from '@/store/session';
import { store } from '@/store/store';

function setUserForBugsnag(id: number): void {
  const deviceId = store.getState().persisted.deviceInfo.getUniqueId;
  try {
    setCrashReportUser(String(id), '', deviceId);
  } catch (error) {
    setCrashReportUser('0', '', deviceId);
    // The report loses the session's tokens like any other secret.
    notifyBugsnagAboutError(error, 'bugSnagUserIdSetProblem', { session: GetUserSessionObject() });
  }
}

/** Crash reports name the member who is logged in when they happen, by id alone; without one it is 0. */
export function followCrashReportUser(): () => void {
  let reportedId = 0;
  return store.subscribe(() => {
    const id = Math.max(GetUserId(), 0);
    if (id === reportedId) return;
    reportedId = id;
    setUserForBugsnag(id);
  });
}
