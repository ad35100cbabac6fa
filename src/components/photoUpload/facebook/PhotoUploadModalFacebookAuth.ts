/*
 * Runs the Facebook login and turns its named outcome into the next modal state. A connected
 * account leads to State.facebook; the other outcomes lead to facebookAuthFailed, with a message
 * that errorOf picks by name.
 */
import { Language } from '@/localization/Language';
import { isAndroid } from '@/platform/platform';
import {
  type PhotoUploadModalPayload,
  EVVPhotoUploadModalState as State,
  type StateChanger,
} from '../modal/machine';
import { networkError } from '../modal/networkError';
import { connectFacebook, type FacebookConnection } from './connectFacebook';

function errorOf(connection: FacebookConnection): PhotoUploadModalPayload['error'] {
  if (connection.name === 'refused') return networkError(connection.failure).error;
  if (connection.name === 'untracked')
    return { error_detail_message: Language('facebook_needs_tracking') };
  // Of the names left, this catches cancelled, since the caller handles connected itself. It also
  // narrows the type, so that failure can be read below.
  if (connection.name !== 'loginFailed')
    return { error_detail_message: Language('account_social_network_facebook_auth_canceled') };
  const { failure } = connection;
  // Android gets the hint about the Facebook app whatever the failure was; elsewhere an Error
  // speaks for itself.
  return {
    error_detail_message:
      isAndroid() || !(failure instanceof Error)
        ? Language('make_sure_facebook_app_is_installed')
        : failure.message,
  };
}

/** Connects Facebook and leads to its albums, or to the reason why there are none. */
export async function PhotoUploadModalFacebookAuth(
  _currentState: State,
  stateChanger: StateChanger,
  _customPayload: PhotoUploadModalPayload,
  setBusy: (isBusy: boolean) => void,
): Promise<void> {
  const connection = await connectFacebook();
  // Comes before the state change, which may take away the screen that owns the flag.
  setBusy(false);
  if (connection.name === 'connected') stateChanger(State.facebook, {});
  else stateChanger(State.facebookAuthFailed, { error: errorOf(connection) });
}
