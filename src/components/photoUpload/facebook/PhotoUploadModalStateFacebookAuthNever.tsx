/*
 * Asks for a first connection to Facebook: FacebookConnect with the state and wording for members
 * who have no token.
 */
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { FacebookConnect } from './FacebookConnect';

export function PhotoUploadModalStateFacebookAuthNever(props: StateProps) {
  return (
    <FacebookConnect
      {...props}
      state={EVVPhotoUploadModalState.facebookAuthNever}
      text="photo_upload_modal_facebook_auth_never"
      connect="photo_upload_modal_facebook_connect"
    />
  );
}
