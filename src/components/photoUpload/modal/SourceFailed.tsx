/*
 * Tells the member that a source failed and offers the ways on from there. The text comes from the
 * payload's error, if there is one. Trying again re-enters the source's own state, while back and
 * quit both return to the menu; each passes an empty payload, so the old error isn't carried
 * along.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { EVVPhotoUploadModalState as State, type StateProps } from './machine';
import { Notice } from './Notice';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from './VVPhotoUploadModalHeader';

type Props = StateProps & {
  /**
   * It serves as header type, test id and state to retry: gallery gives HeaderType.gallery,
   * photo_upload_gallery_failed and State.gallery. States such as cameraError are excluded because
   * they have no header type.
   */
  source: State.gallery | State.camera | State.facebook | State.instagram;
  /**
   * When left out, the general error text stands in.
   */
  title?: string;
  /** What helps where trying again doesn't. */
  help?: ReactNode;
};

/** Says why a source gave no photos, and what the member can do about it. */
export function SourceFailed({
  source,
  title = Language('fav_error_text'),
  help,
  stateChanger,
  customPayload,
}: Props) {
  // This stays reachable even when help replaces the button for trying again.
  const toMenu = () => stateChanger(State.main, {});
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
        text={customPayload.error?.error_detail_message}
      >
        {help ?? (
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
