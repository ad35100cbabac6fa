/*
 * Shows a loading row while it finds out which Instagram state comes next. On mount loadPhotos
 * looks for a token in the session and, if there is one, asks the server for the photos. They
 * travel in the payload to the photo screen, without a step for albums; a failure leads to the
 * expired or the failed state.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { api } from '@/api/api';
import { GetUserInstagramExtendedToken } from '@/store/session';
import { LoadingRow } from '../modal/LoadingRow';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { expiredFacebook, missingInstagram, networkError } from '../modal/networkError';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';

/**
 * Instagram shares the codes for expired Facebook access and adds one of its own; each of them
 * asks for a new connection.
 */
const expired = [...expiredFacebook, missingInstagram];

async function loadPhotos(stateChanger: StateProps['stateChanger']) {
  // The token is just a sign of a connection here; unlike the Facebook requests, the one below
  // does not carry it.
  if (!GetUserInstagramExtendedToken()) {
    stateChanger(State.instagramAuthNever, {});
    return;
  }
  try {
    const { items } = await api.socialNetworks.get.SocialNetworkInstagramPhotos('');
    stateChanger(State.instagramPhoto, { photoList: items });
  } catch (failure) {
    const { code, error } = networkError(failure);
    const isExpired = expired.includes(code);
    stateChanger(isExpired ? State.instagramAuthExpired : State.instagramAuthFailed, { error });
  }
}

/** Looks whether Instagram is connected, and for its photos. */
export function PhotoUploadModalStateInstagramMain({ stateChanger }: StateProps) {
  // Holding the first state changer lets the effect run without dependencies, so a new render does
  // not load the photos again.
  const first = useRef(stateChanger);
  useEffect(() => void loadPhotos(first.current), []);
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={HeaderType.instagram}
        showBackButton
        onBackButtonPress={() => stateChanger(State.main, {})}
      />
      <LoadingRow />
    </View>
  );
}
