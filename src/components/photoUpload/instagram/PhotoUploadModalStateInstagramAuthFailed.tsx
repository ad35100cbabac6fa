import { EVVPhotoUploadModalState, type StateProps } from '../modal/machine';
import { NetworkFailed } from '../modal/NetworkFailed';

export function PhotoUploadModalStateInstagramAuthFailed(props: StateProps) {
  return <NetworkFailed {...props} network={EVVPhotoUploadModalState.instagram} />;
}
