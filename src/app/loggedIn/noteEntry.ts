import { api } from '@/api/api';
import { CheckInitialNotification } from '@/components/notifications/push/handlePush';
import { markAsLoggedInBefore } from '@/member/markAsLoggedInBefore';
import { CheckPostLogin, TriggerLoginEventForTrackers } from '@/member/postLogin';
import { LogNotificationPermission } from '@/member/pushPermission';

/** What the app keeps and reports whenever a member has come in. */
export function noteEntry(): void {
  markAsLoggedInBefore();
  LogNotificationPermission();
  void CheckPostLogin();
  TriggerLoginEventForTrackers();
  void CheckInitialNotification();
  api.screen.put.MeScreenVisible().catch(() => {});
}
