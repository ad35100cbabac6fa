import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { Language } from '@/localization/Language';
import { isAndroid } from '@/platform/platform';
import { showAlert } from '@/platform/screen/dialogs';

/** Facebook's own login has failed; on Android its app is usually missing. */
export function tellFacebookFailed(errorId: string): void {
  if (!isAndroid()) {
    ErrorSystemShowErrorWithErrorCode(errorId);
    return;
  }
  showAlert({
    title: Language('mobile_photo_error_1'),
    message: Language('make_sure_facebook_app_is_installed'),
    buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
  });
}
