/*
 * Binds the shared device failure screen to the camera and the camera's own error id; other props
 * pass through unchanged.
 */
import { EAppErrorID } from '@/api/errorIds';
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { DeviceFailed } from './DeviceFailed';

export function PhotoUploadModalStateCameraFailed(props: StateProps) {
  return (
    <DeviceFailed
      {...props}
      source={EVVPhotoUploadModalState.camera}
      errorId={EAppErrorID.PHOTO_UPLOAD_ERROR_1}
    />
  );
}
