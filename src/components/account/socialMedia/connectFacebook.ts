/*
 * Signs the member in with Facebook, then sends the access token to the server through
 * `changeNetwork`, which also updates the account record and renews the session. A failed sign-in
 * is explained to the member, while a cancelled one ends silently with `false`.
 */
import { api } from '@/api/api';
import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { Language } from '@/localization/Language';
import { isAndroid } from '@/platform/platform';
import { showAlert } from '@/platform/screen/dialogs';
import { type FacebookAccess, facebook } from '@/platform/services/facebook';
import { GetUserId } from '@/store/session';
import { changeNetwork } from './changeNetwork';

const permissions = ['email', 'user_location', 'user_photos', 'public_profile'];

/**
 * On Android the alert asks for the Facebook app to be installed; elsewhere the error is shown by
 * its code.
 */
function tellWhy() {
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
export async function connectFacebook(): Promise<boolean> {
  // Kept from before the sign-in, because another member may be logged in by the time it ends; the
  // token must not be linked to that one's account.
  const memberId = GetUserId();
  let access: FacebookAccess | null;
  try {
    access = await facebook.logIn(permissions);
  } catch {
    // A member who was not the one signing in hears nothing of the failure.
    if (GetUserId() === memberId) tellWhy();
    return false;
  }
  // Cancelled, or agreed to without any access following.
  if (!access?.accessToken || GetUserId() !== memberId) return false;
  const { accessToken } = access;
  return changeNetwork('facebook', true, () =>
    api.socialNetworks.post.MeConnectsFacebook(accessToken),
  );
}
