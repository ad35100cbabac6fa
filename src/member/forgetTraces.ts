import { AnalyticsInstance } from '@/analytics/firstEvents';
import { SetUserValuesForTrackingSystems } from '@/analytics/screenViews';
import { forgetUnanswered } from '@/api/services/serviceCall';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { growthbook } from '@/platform/services/featureFlags';
import { pushMessages } from '@/platform/services/pushMessages';
import { sessionReplay } from '@/platform/services/sessionReplay';
import { clearHttpCookies } from '@/platform/storage/httpCookies';
import { clearPhotoCache } from '@/platform/storage/photoCache';
import { clearPickedPhotos } from '@/platform/storage/pickedPhotos';
import { CookieStore } from '@/store/cookies';
import { GetDeviceAppText } from '@/store/session';
import { store } from '@/store/store';

/** What the phone still shows or holds of a member who is no longer in, beside their login. */
export function forgetTraces(): void {
  CookieStore.clearAll();
  void clearHttpCookies();
  forgetUnanswered();
  AnalyticsInstance.forgetOthers();
  pushMessages.clear();
  // A large cache takes its time, which nobody waits for.
  clearPhotoCache().catch((error) => notifyBugsnagAboutError(error, 'clearPhotoCache', {}));
  clearPickedPhotos().catch((error) => notifyBugsnagAboutError(error, 'clearPickedPhotos', {}));
}

/** The store lets go of the member. Whoever uses the phone next is somebody else for the outside services, too. */
export function forgetSession(): void {
  store.dispatch({ type: 'ClearStorage', object: false });
  SetUserValuesForTrackingSystems();
  sessionReplay.startAnew();
  growthbook.setAttributes({ deviceType: GetDeviceAppText() });
}
