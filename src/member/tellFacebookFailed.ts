import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { isAndroid } from '@/platform/platform';

/** Facebook's own login has failed; on Android its app is usually missing. */
export function tellFacebookFailed(errorId: string): void {
  if (!isAndroid()) {
    ErrorSystemShowErrorWithErrorCode(errorId);
    return;
  }
  showNotice(Language('mobile_photo_error_1'), Language('make_sure_facebook_app_is_installed'));
}
