/*
 * Binds the shared device source screen to the gallery and passes the modal's props through.
 */
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { DeviceSource } from './DeviceSource';

export function PhotoUploadModalStateGalleryMain(props: StateProps) {
  return <DeviceSource {...props} source={EVVPhotoUploadModalState.gallery} />;
}
