/*
 * Shows the Facebook albums that arrive in the payload as a grid of tiles and loads nothing
 * itself. A tap opens the photos of that album, and back leads to the main menu.
 */
import { View } from 'react-native';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { PhotoGrid } from '../modal/PhotoGrid';
import { sourceStyles } from '../modal/sourceStyles';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';

export function PhotoUploadModalStateFacebookAlbums({ stateChanger, customPayload }: StateProps) {
  // Without a list the grid gets an empty one and shows its own notice.
  const { albumList = [] } = customPayload;
  return (
    <View style={sourceStyles.source}>
      <VVPhotoUploadModalHeader
        currentState={HeaderType.facebookAlbum}
        showBackButton
        onBackButtonPress={() => stateChanger(State.main, {})}
      />
      <PhotoGrid
        tiles={albumList.map(({ facebook_album_id, name, cover_photo_thumbnail_url }) => ({
          id: facebook_album_id,
          picture: cover_photo_thumbnail_url,
          name,
          // The whole list travels along, so that going back from the photos can show the albums
          // again without another request.
          onPress: () =>
            stateChanger(State.facebookPhoto, {
              albumId: facebook_album_id,
              albumList,
              albumName: name,
            }),
        }))}
      />
    </View>
  );
}
