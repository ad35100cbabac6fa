/*
 * Binds the shared failure screen to Instagram and passes the modal's props through.
 */
import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { SourceFailed } from '../modal/SourceFailed';

export function PhotoUploadModalStateInstagramAuthFailed(props: StateProps) {
  return <SourceFailed {...props} source={EVVPhotoUploadModalState.instagram} />;
}
