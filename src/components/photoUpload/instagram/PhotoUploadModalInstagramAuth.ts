/*
 * Asks the server, after the trip to the browser, whether it holds an Instagram token now, and
 * leads to the photos or to an error.
 */
import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { RefreshSessionWithPromise } from '@/member/sessionActions';
import {
  type PhotoUploadModalPayload,
  EVVPhotoUploadModalState as State,
  type StateChanger,
} from '../modal/machine';

/**
 * A failed request counts as not connected, so the caller needs no catch for it.
 */
const isConnected = () =>
  api.settings.get.MeSettings().then(
    ({ social_network_model }) => Boolean(social_network_model?.instagram_extended_accesstoken),
    () => false,
  );

/** After the trip to the browser: leads to Instagram's photos if the server knows the connection now. */
export async function PhotoUploadModalInstagramAuth(
  _currentState: State,
  stateChanger: StateChanger,
  _customPayload: PhotoUploadModalPayload,
  onAnswer: () => void,
): Promise<void> {
  const hasSucceeded = await isConnected();
  onAnswer();
  if (hasSucceeded) {
    // The Instagram state looks for its token in the session, so the refresh has to finish before
    // the change.
    await RefreshSessionWithPromise();
    stateChanger(State.instagram, {});
  } else {
    const error_detail_message = Language('instagram_modal_verification_error');
    stateChanger(State.instagramAuthFailed, { error: { error_detail_message } });
  }
}
