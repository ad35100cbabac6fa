/*
 * Says that an upload failed and adds the detail message if the payload's error has one. The back
 * button and the try again button do the same: they return to the main step with an empty payload.
 * Closing calls `onClose` without the `true` that the preview passes after a success.
 */
import { View } from 'react-native';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { Notice } from '../modal/Notice';
import { VVPhotoUploadModalHeader } from '../modal/VVPhotoUploadModalHeader';
import { headerTypeOf } from './headerTypeOf';

export function PhotoUploadModalStatePreviewFailed({
  stateChanger,
  customPayload,
  onClose,
}: StateProps) {
  const toMenu = () => stateChanger(State.main, {});
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={headerTypeOf(customPayload)}
        showBackButton
        onBackButtonPress={toMenu}
        showCloseButton
        onCloseButtonPress={() => onClose()}
      />
      <Notice
        testID="photo_upload_failed"
        title={Language('fav_error_text')}
        text={customPayload.error?.error_detail_message}
      >
        <VVGenericButton
          testID="photo_upload_try_again"
          title={Language('try_again')}
          onPress={toMenu}
        />
      </Notice>
    </View>
  );
}
