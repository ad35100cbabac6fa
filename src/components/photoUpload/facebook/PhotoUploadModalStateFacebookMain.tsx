/*
 * Shows a loading row while it finds out which Facebook state comes next. On mount loadAlbums
 * looks for a token in the session and, if there is one, asks the server for the albums. They
 * travel in the payload to the album screen; a failure leads to the expired or the failed state.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { api } from '@/api/api';
import { GetUserFacebookExtendedToken } from '@/store/session';
import { LoadingRow } from '../modal/LoadingRow';
import { EVVPhotoUploadModalState as State, type StateProps } from '../modal/machine';
import { expiredFacebook, networkError } from '../modal/networkError';
import {
  EVVPhotoUploadModalHeaderType as HeaderType,
  VVPhotoUploadModalHeader,
} from '../modal/VVPhotoUploadModalHeader';

async function loadAlbums(stateChanger: StateProps['stateChanger']) {
  const token = GetUserFacebookExtendedToken();
  // Without a token no request is made, and the member is asked to connect.
  if (!token) {
    stateChanger(State.facebookAuthNever, {});
    return;
  }
  try {
    const { items } = await api.socialNetworks.get.SocialNetworkFacebookAlbums('', token);
    stateChanger(State.facebookAlbum, { albumList: items });
  } catch (failure) {
    const { code, error } = networkError(failure);
    // A code listed in expiredFacebook asks for a new connection; others show the error with a way
    // to try again.
    const isExpired = expiredFacebook.includes(code);
    stateChanger(isExpired ? State.facebookAuthExpired : State.facebookAuthFailed, { error });
  }
}

/** Looks whether Facebook is connected, and for its albums. */
export function PhotoUploadModalStateFacebookMain({ stateChanger }: StateProps) {
  // Holding the first state changer lets the effect go without dependencies, so a new render does
  // not load the albums again.
  const first = useRef(stateChanger);
  // The void matters: an effect may return a cleanup function, not a promise.
  useEffect(() => void loadAlbums(first.current), []);
  return (
    <View>
      <VVPhotoUploadModalHeader
        currentState={HeaderType.facebook}
        showBackButton
        onBackButtonPress={() => stateChanger(State.main, {})}
      />
      <LoadingRow />
    </View>
  );
}
