import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { connectFacebook } from '@/components/photoUpload/facebook/connectFacebook';
import { Language } from '@/localization/Language';
import { isAndroid } from '@/platform/platform';
import { showAlert } from '@/platform/screen/dialogs';
import { GetUserId } from '@/store/session';
import { accountHasChanged } from '../record/accountRecord';
import { withNetwork } from './network';

const permissions = ['email', 'user_location', 'user_photos', 'public_profile'];

function tellWhyNot() {
  if (isAndroid()) {
    showAlert({
      title: Language('mobile_photo_error_1'),
      message: Language('make_sure_facebook_app_is_installed'),
      buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
    });
  } else {
    ErrorSystemShowErrorWithErrorCode(EAppErrorID.FACEBOOK_LOGIN_ACCOUNT_CATCH);
  }
}

/** Has the member sign in with Facebook and links that account; answers whether it is linked now. */
export async function linkFacebook(): Promise<boolean> {
  const memberId = GetUserId();
  const { name } = await connectFacebook(permissions);
  if (GetUserId() !== memberId) return false;
  if (name === 'loginFailed') tellWhyNot();
  if (name !== 'connected') return false;
  accountHasChanged(withNetwork('facebook', true));
  return true;
}
