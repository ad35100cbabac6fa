/*
 * Shows the chosen photo and sends it when the button is pressed. The watch on the member's own
 * photos is made once, when the preview opens, and `uploadPhoto` later uses it to tell whether the
 * photo has arrived. Success closes the modal with `true`; a failure moves to the error state and
 * takes the payload along.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { QuillhavenError } from '@/api/errors';
import { Colors } from '@/components/user-interface/Colors';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { VVPhotoUploadModalHeader } from '../modal/VVPhotoUploadModalHeader';
import { headerTypeOf } from './headerTypeOf';
import { uploadPhoto, watchOwnPhotos } from './uploadPhoto';

/**
 * Facebook gets its album back and Instagram its loaded photos, so each list can be drawn from
 * what was there before. Gallery, camera and a missing type go to the main step.
 */
function goBack({ stateChanger, customPayload }: StateProps) {
  const { photoType, albumId, albumList, albumName, photoList } = customPayload;
  if (photoType === 'facebook')
    stateChanger(State.facebookPhoto, { albumId, albumList, albumName });
  else if (photoType === 'instagram') stateChanger(State.instagramPhoto, { photoList });
  else stateChanger(State.main, {});
}

/** The chosen photo, whole, and the button that sends it. */
export function PhotoUploadModalStatePreview(props: StateProps) {
  const { stateChanger, customPayload, onClose, uploadDestination, extraPayload } = props;
  const { photoUrl } = customPayload;
  // `useState` calls the function it is given, and only for the first render. The own photos are
  // therefore read before the button can be pressed, and a later render does not start the reading
  // again.
  const [watch] = useState(extraPayload.watchPhotos ?? watchOwnPhotos);
  const { running, run } = useOneRequest();

  // The call itself tells of a failure, wherever the member is by then.
  const upload = () =>
    run('upload', async () => {
      try {
        await uploadPhoto({
          photo: customPayload,
          destination: uploadDestination,
          extraPayload,
          watch,
        });
      } catch (failure) {
        // Only a `QuillhavenError` carries an answer from the backend; for other failures `error`
        // is undefined.
        const error = failure instanceof QuillhavenError ? failure.payloadFromBackend : undefined;
        // The rest of the payload goes along, so `headerTypeOf` can still tell the source from
        // `photoType`.
        stateChanger(State.error, { ...customPayload, error });
        // Without this return a failed upload would also reach `onClose(true)` and count as a
        // success.
        return;
      }
      onClose(true);
    });

  return (
    <View style={styles.preview}>
      <VVPhotoUploadModalHeader
        currentState={headerTypeOf(customPayload)}
        showBackButton
        onBackButtonPress={() => goBack(props)}
      />
      {photoUrl && (
        <>
          <View style={styles.square}>
            <Image
              testID="photo_upload_preview"
              source={{ uri: photoUrl }}
              contentFit="contain"
              accessibilityLabel={Language('one_photo')}
              style={StyleSheet.absoluteFill}
            />
            {running && (
              <View testID="photo_upload_running" style={styles.busy}>
                <ActivityIndicator color={Colors.White} size="large" />
              </View>
            )}
          </View>
          <VVGenericButton
            testID="photo_upload_send"
            title={Language('profile_edit_photos_upload_button')}
            style={EVVGenericButtonStyle.primary}
            onPress={upload}
          />
        </>
      )}
    </View>
  );
}

/**
 * The square clips the picture and the busy layer to its round corners. With `contain` nothing of
 * the photo is cut: in a square 300 wide, a 3:4 photo is 225 wide and leaves 37.5 of grey on
 * either side.
 */
const styles = StyleSheet.create({
  preview: { width: '100%', flexShrink: 1, gap: VVStyle.responsiveSize(16) },
  square: {
    width: '100%',
    aspectRatio: 1,
    // A low window keeps room for the button.
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(23,24,28,0.55)',
  },
});
