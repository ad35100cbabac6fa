/*
 * Binds the shared failure screen to Facebook and passes the modal's props through.
 */
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { SourceFailed } from '../modal/SourceFailed';

export function PhotoUploadModalStateFacebookAuthFailed(props: StateProps) {
  return <SourceFailed {...props} source={EVVPhotoUploadModalState.facebook} />;
}
