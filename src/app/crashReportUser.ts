import { setCrashReportUser } from '@/platform/crashReports';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';

/** Crash reports name the member who is logged in when they happen, by id alone. */
export function followCrashReportUser(): () => void {
  let reportedId = 0;
  return store.subscribe(() => {
    const id = GetUserId();
    if (id <= 0 || id === reportedId) return;
    reportedId = id;
    setCrashReportUser(String(id), '', store.getState().persisted.deviceInfo.getUniqueId);
  });
}
