/*
 * Shows the Instagram photos that arrive in the payload as a grid and loads nothing itself. A tap
 * leads to the preview, and back to the main menu.
 */
import { View } from 'react-native';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { PhotoGrid } from '../modal/PhotoGrid';
import { sourceStyles } from '../modal/sourceStyles';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';

export function PhotoUploadModalStateInstagramPhotos({ stateChanger, customPayload }: StateProps) {
  // Without a list the grid gets an empty one and shows its own notice.
  const { photoList = [] } = customPayload;
  return (
    <View style={sourceStyles.source}>
      <VVPhotoUploadModalHeader
        currentState={HeaderType.instagramPhoto}
        showBackButton
        onBackButtonPress={() => stateChanger(State.main, {})}
      />
      <PhotoGrid
        tiles={photoList.map(({ instagram_media_id, thumbnail_url, photo_url }) => ({
          id: instagram_media_id,
          picture: thumbnail_url,
          // The tile shows the thumbnail, but the preview gets the address in photo_url, together
          // with the rest of the payload.
          onPress: () =>
            stateChanger(State.preview, {
              ...customPayload,
              photoType: 'instagram',
              photoUrl: photo_url,
            }),
        }))}
      />
    </View>
  );
}
