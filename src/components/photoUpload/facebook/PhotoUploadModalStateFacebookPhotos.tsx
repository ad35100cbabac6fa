/*
 * Loads the photos of the album in the payload on mount and shows them as a grid, with a loading
 * row until they are there. The photos stay in local state, while the album's id, name and list
 * come from the payload. A tap leads to the preview, back returns to the albums, and a failed
 * request leaves for the expired or the failed state.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { api } from '@/api/api';
import type { FacebookPhoto } from '@/api/records';
import { GetUserFacebookExtendedToken } from '@/store/session';
import { LoadingRow } from '../modal/LoadingRow';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { networkError } from '../modal/networkError';
import { PhotoGrid } from '../modal/PhotoGrid';
import { sourceStyles } from '../modal/sourceStyles';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';

/**
 * The one code that asks here for a new connection; other codes lead to facebookAuthFailed.
 */
const expired = 1540;

/**
 * Resolves to the photos, or to undefined after a failure, when it has already asked for another
 * state itself.
 */
async function loadPhotos({ stateChanger, customPayload: { albumId = '' } }: StateProps) {
  const token = GetUserFacebookExtendedToken();
  try {
    return (await api.socialNetworks.get.SocialNetworkFacebookAlbumsPhotos(albumId, token)).items;
  } catch (failure) {
    const { code, error } = networkError(failure);
    const state = code === expired ? State.facebookAuthExpired : State.facebookAuthFailed;
    stateChanger(state, { error });
  }
}

/** The photos of one album. */
export function PhotoUploadModalStateFacebookPhotos(props: StateProps) {
  const { stateChanger, customPayload } = props;
  const { albumList, albumName } = customPayload;
  // Undefined means not loaded and keeps the loading row; an empty array means an album without
  // photos and shows the grid's notice.
  const [photos, setPhotos] = useState<FacebookPhoto[]>();
  // Keeps the props of the first render, so the effect needs no dependencies and later renders do
  // not repeat the request.
  const first = useRef(props);
  useEffect(() => void loadPhotos(first.current).then(setPhotos), []);
  return (
    <View style={sourceStyles.source}>
      <VVPhotoUploadModalHeader
        currentState={HeaderType.facebookPhoto}
        customPayload={{ title: albumName }}
        showBackButton
        onBackButtonPress={() => stateChanger(State.facebookAlbum, { albumList })}
      />
      {photos ? (
        <PhotoGrid
          tiles={photos.map(({ facebook_photo_id, image_thumbnail_url, image_url }) => ({
            id: facebook_photo_id,
            picture: image_thumbnail_url,
            // Spreading the payload keeps the album's id, name and list beside the chosen photo.
            onPress: () =>
              stateChanger(State.preview, {
                ...customPayload,
                photoType: 'facebook',
                photoUrl: image_url,
              }),
          }))}
        />
      ) : (
        <LoadingRow />
      )}
    </View>
  );
}
