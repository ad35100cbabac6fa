import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { NetworkFailed } from '../modal/NetworkFailed';

export function PhotoUploadModalStateFacebookAuthFailed(props: StateProps) {
  return <NetworkFailed {...props} network={EVVPhotoUploadModalState.facebook} />;
}
