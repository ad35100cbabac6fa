/*
 * Tells the member that the camera or gallery gave no photo. `permissionDenied` in the payload
 * decides between a plain error with its code and a message with a button to the app's settings;
 * both are drawn by `SourceFailed`.
 */
import { ErrorTextWithErrorCode } from '@/api/ErrorCodeSystem';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { openAppSettings } from '@/platform/device/links';
import type { EVVPhotoUploadModalState as State, StateProps } from '../modal/machine';
import { SourceFailed } from '../modal/SourceFailed';

type Props = StateProps & { source: State.gallery | State.camera; errorId: string };

/** The device gave no photo: it may have to be allowed first. */
export function DeviceFailed({ errorId, ...props }: Props) {
  if (!props.customPayload.permissionDenied)
    return <SourceFailed {...props} title={ErrorTextWithErrorCode(errorId)} />;
  // The remaining props go along here too, so `SourceFailed` gets the same source and state
  // functions in either case.
  return (
    <SourceFailed
      {...props}
      title={Language('gallery_or_camera_access_error_title')}
      help={
        <VVGenericButton
          testID="photo_upload_settings"
          title={Language('photo_upload_permission_error_button')}
          style={EVVGenericButtonStyle.primary}
          onPress={() => void openAppSettings()}
        />
      }
    />
  );
}
