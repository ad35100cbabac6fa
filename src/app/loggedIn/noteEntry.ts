import { api } from '@/api/api';
import { markAsLoggedInBefore } from '@/member/markAsLoggedInBefore';
import { CheckPostLogin, TriggerLoginEventForTrackers } from '@/member/postLogin';
import { CheckInitialNotification, LogNotificationPermission } from '@/member/pushPermission';

/** What the app keeps and reports whenever a member has come in. */
export function noteEntry(): void {
  markAsLoggedInBefore();
  LogNotificationPermission();
  void CheckPostLogin();
  TriggerLoginEventForTrackers();
  void CheckInitialNotification();
  api.screen.put.MeScreenVisible().catch(() => {});
}
