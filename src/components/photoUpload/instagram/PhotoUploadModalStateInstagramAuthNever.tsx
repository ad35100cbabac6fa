/*
 * Asks for a first connection to Instagram: InstagramConnect with the state and wording for
 * members who have no token.
 */
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { InstagramConnect } from './InstagramConnect';

export function PhotoUploadModalStateInstagramAuthNever(props: StateProps) {
  return (
    <InstagramConnect
      {...props}
      state={EVVPhotoUploadModalState.instagramAuthNever}
      text="photo_upload_modal_instagram_auth_never"
      connect="photo_upload_modal_instagram_connect"
    />
  );
}
