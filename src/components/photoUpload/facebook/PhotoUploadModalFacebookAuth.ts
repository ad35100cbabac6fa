import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { RefreshSessionWithPromise } from '@/member/sessionActions';
import { isAndroid } from '@/platform/platform';
import { facebook } from '@/platform/services/facebook';
import {
  type PhotoUploadModalPayload,
  EVVPhotoUploadModalState as State,
  type StateChanger,
} from '../modal/machine';
import { networkError } from '../modal/networkError';

const reasonOf = (failure: unknown) =>
  isAndroid() || !(failure instanceof Error)
    ? Language('make_sure_facebook_app_is_installed')
    : failure.message;

/** The payload for what went wrong; nothing once Facebook is connected. */
async function connect(): Promise<PhotoUploadModalPayload | undefined> {
  let access: Awaited<ReturnType<typeof facebook.logIn>>;
  try {
    access = await facebook.logIn(['user_photos']);
  } catch (failure) {
    return { error: { error_detail_message: reasonOf(failure) } };
  }
  // Who agrees and brings no token has not come any further than who cancels.
  if (!access?.accessToken) {
    const error_detail_message = Language('account_social_network_facebook_auth_canceled');
    return { error: { error_detail_message } };
  }
  try {
    await api.socialNetworks.post.MeConnectsFacebook(access.accessToken);
  } catch (failure) {
    return { error: networkError(failure).error };
  }
  await RefreshSessionWithPromise();
}

/** Connects Facebook and leads to its albums, or to the reason why there are none. */
export async function PhotoUploadModalFacebookAuth(
  _currentState: State,
  stateChanger: StateChanger,
  _customPayload: PhotoUploadModalPayload,
  setBusy: (isBusy: boolean) => void,
): Promise<void> {
  const failed = await connect();
  setBusy(false);
  if (failed) stateChanger(State.facebookAuthFailed, failed);
  else stateChanger(State.facebook, {});
}
