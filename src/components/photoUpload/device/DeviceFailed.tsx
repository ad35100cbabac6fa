import { View } from 'react-native';
import { ErrorTextWithErrorCode } from '@/api/ErrorCodeSystem';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { openAppSettings } from '@/platform/device/links';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { Notice } from '../modal/Notice';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';

type Props = StateProps & { source: State.gallery | State.camera; errorId: string };

/** Says why the device gave no photo, and what the member can do about it. */
export function DeviceFailed({ source, errorId, stateChanger, customPayload }: Props) {
  const { permissionDenied, error } = customPayload;
  const toMenu = () => stateChanger(State.main, {});
  const title = permissionDenied
    ? Language('gallery_or_camera_access_error_title')
    : ErrorTextWithErrorCode(errorId);
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={HeaderType[source]}
        showBackButton
        onBackButtonPress={toMenu}
      />
      <Notice
        testID={`photo_upload_${source}_failed`}
        title={title}
        text={error?.error_detail_message}
      >
        {permissionDenied ? (
          <VVGenericButton
            testID="photo_upload_settings"
            title={Language('photo_upload_permission_error_button')}
            style={EVVGenericButtonStyle.primary}
            onPress={() => void openAppSettings()}
          />
        ) : (
          <VVGenericButton
            testID="photo_upload_try_again"
            title={Language('try_again')}
            style={EVVGenericButtonStyle.primary}
            onPress={() => stateChanger(source, {})}
          />
        )}
        <VVGenericButton title={Language('acc_quit')} onPress={toMenu} />
      </Notice>
    </View>
  );
}
