/*
 * Asks to connect Instagram again once its access has expired: InstagramConnect with the expired
 * state and the reconnect wording.
 */
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { InstagramConnect } from './InstagramConnect';

export function PhotoUploadModalStateInstagramAuthExpired(props: StateProps) {
  return (
    <InstagramConnect
      {...props}
      state={EVVPhotoUploadModalState.instagramAuthExpired}
      text="photo_upload_modal_instagram_auth_expired"
      connect="photo_upload_modal_instagram_reconnect"
    />
  );
}
