/*
 * Binds the shared device failure screen to the gallery and the gallery's own error id; other
 * props pass through unchanged.
 */
import { EAppErrorID } from '@/api/errorIds';
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { DeviceFailed } from './DeviceFailed';

export function PhotoUploadModalStateGalleryFailed(props: StateProps) {
  return (
    <DeviceFailed
      {...props}
      source={EVVPhotoUploadModalState.gallery}
      errorId={EAppErrorID.PHOTO_UPLOAD_ERROR_2}
    />
  );
}
