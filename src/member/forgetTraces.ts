import { AnalyticsInstance } from '@/analytics/firstEvents';
import { forgetUnanswered } from '@/api/services/serviceCall';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { pushMessages } from '@/platform/services/pushMessages';
import { clearPhotoCache } from '@/platform/storage/photoCache';
import { clearPickedPhotos } from '@/platform/storage/pickedPhotos';
import { CookieStore } from '@/store/cookies';

/** What the phone still shows or holds of a member who is no longer in, beside their login. */
export function forgetTraces(): void {
  CookieStore.clearAll();
  forgetUnanswered();
  AnalyticsInstance.forgetOthers();
  pushMessages.clear();
  // A large cache takes its time, which nobody waits for.
  clearPhotoCache().catch((error) => notifyBugsnagAboutError(error, 'clearPhotoCache', {}));
  clearPickedPhotos().catch((error) => notifyBugsnagAboutError(error, 'clearPickedPhotos', {}));
}
