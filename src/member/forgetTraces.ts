import { AnalyticsInstance } from '@/analytics/firstEvents';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { pushMessages } from '@/platform/services/pushMessages';
import { clearPhotoCache } from '@/platform/storage/photoCache';
import { clearPickedPhotos } from '@/platform/storage/pickedPhotos';
import { CookieStore } from '@/store/cookies';

/** What the phone still shows or holds of a member who is no longer in, beside their login. */
export function forgetTraces(): void {
  CookieStore.clearAll();
  AnalyticsInstance.forgetOthers();
  pushMessages.clear();
  // A large cache takes its time, which nobody waits for.
  clearPhotoCache().catch((error) => notifyBugsnagAboutError(error, 'clearPhotoCache', {}));
  clearPickedPhotos().catch((error) => notifyBugsnagAboutError(error, 'clearPickedPhotos', {}));
}
