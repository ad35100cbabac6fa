/*
 * Asks to connect Facebook again once its access has expired: FacebookConnect with the expired
 * state and the reconnect wording.
 */
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { FacebookConnect } from './FacebookConnect';

export function PhotoUploadModalStateFacebookAuthExpired(props: StateProps) {
  return (
    <FacebookConnect
      {...props}
      state={EVVPhotoUploadModalState.facebookAuthExpired}
      text="photo_upload_modal_facebook_auth_expired"
      connect="photo_upload_modal_facebook_reconnect"
    />
  );
}
