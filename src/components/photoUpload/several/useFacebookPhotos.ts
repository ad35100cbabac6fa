/*
 * Loads the Facebook albums at the start and the photos of one album on request, and keeps the
 * outcome as a single `Shown` step. Both requests go through `load`, which shows loading first and
 * then the result, the access step or the failed step. Asking for access connects Facebook and,
 * once connected, begins again with the albums.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { api } from '@/api/api';
import { EAppErrorID } from '@/api/errorIds';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import type { FacebookAlbum, FacebookPhoto } from '@/api/records';
import { useIsThere } from '@/components/user-interface/useIsThere';
import { Language } from '@/localization/Language';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { tellFacebookFailed } from '@/member/tellFacebookFailed';
import { GetUserFacebookExtendedToken } from '@/store/session';
import { connectFacebook, type FacebookConnection } from '../facebook/connectFacebook';
import { expiredFacebook, networkError } from '../modal/networkError';

type Shown =
  | { step: 'loading' | 'failed' | 'access' }
  | { step: 'albums'; albums: readonly FacebookAlbum[] }
  | { step: 'photos'; photos: readonly FacebookPhoto[] };

function tellWhyNotConnected({ name }: FacebookConnection) {
  if (name === 'cancelled')
    GenerateQuillhavenErrorFromClientFunctions(
      Language('account_social_network_facebook_auth_canceled'),
    );
  else if (name === 'untracked')
    GenerateQuillhavenErrorFromClientFunctions(Language('facebook_needs_tracking'));
  else if (name === 'loginFailed')
    tellFacebookFailed(EAppErrorID.FACEBOOK_LOGIN_PHOTO_UPLOAD_CATCH);
}

/** What the member has in Facebook: the albums, or the photos of the one that they open. */
export function useFacebookPhotos() {
  const [shown, setShown] = useState<Shown>({ step: 'loading' });
  const isThere = useIsThere();

  // `expired` holds the error codes that lead to the access step. Albums and photos each pass
  // their own list; a code outside it counts as a failure and is reported.
  async function load(request: () => Promise<Shown>, expired: readonly number[]) {
    setShown({ step: 'loading' });
    try {
      setShown(await request());
    } catch (failure) {
      // A failure that comes after `isThere` has turned false is neither shown nor reported.
      if (!isThere()) return;
      const { code, error } = networkError(failure);
      setShown({ step: expired.includes(code) ? 'access' : 'failed' });
      if (!expired.includes(code)) void genericErrorCaller(error);
    }
  }
  async function getAlbums() {
    const token = GetUserFacebookExtendedToken();
    // Only an empty token skips the request; a null one is sent on as undefined.
    if (token === '') {
      setShown({ step: 'access' });
      return;
    }
    const { SocialNetworkFacebookAlbums } = api.socialNetworks.get;
    await load(async () => {
      const { items } = await SocialNetworkFacebookAlbums('', token ?? undefined);
      return { step: 'albums', albums: items };
    }, expiredFacebook);
  }
  const getPhotos = (albumId: string) =>
    load(async () => {
      const { SocialNetworkFacebookAlbumsPhotos } = api.socialNetworks.get;
      const token = GetUserFacebookExtendedToken();
      const { items } = await SocialNetworkFacebookAlbumsPhotos(albumId, token ?? undefined);
      return { step: 'photos', photos: items };
    }, [1540]);
  async function requestFacebookAccess() {
    setShown({ step: 'loading' });
    const connection = await connectFacebook();
    if (!isThere()) return;
    if (connection.name === 'connected') {
      await getAlbums();
      return;
    }
    // Every outcome but `connected` ends here, so the member can try again. The reason is told for
    // three names; other names change the step without a message.
    setShown({ step: 'access' });
    tellWhyNotConnected(connection);
  }

  // The effect event lets the effect keep an empty dependency list, so the albums load on mount
  // and not on each render. `void` keeps the promise from being returned as a cleanup.
  const begin = useEffectEvent(getAlbums);
  useEffect(() => void begin(), []);
  return { shown, getPhotos, requestFacebookAccess };
}
