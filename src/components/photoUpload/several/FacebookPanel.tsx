import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { api } from '@/api/api';
import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import type { FacebookAlbum, FacebookPhoto } from '@/api/records';
import { IconFacebook } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { isAndroid } from '@/platform/platform';
import { showAlert } from '@/platform/screen/dialogs';
import { GetUserFacebookExtendedToken } from '@/store/session';
import { connectFacebook, type FacebookConnection } from '../facebook/connectFacebook';
import { expiredFacebook, networkError } from '../modal/networkError';
import { AccessRequest } from './AccessRequest';
import { AddTicked } from './AddTicked';
import { Panel } from './Panel';
import { TickGrid } from './TickGrid';
import { useTicked } from './useTicked';

type Props = { allowed: number; onClose: (photos: readonly FacebookPhoto[]) => void };
type Shown =
  | { step: 'loading' | 'failed' | 'access' }
  | { step: 'albums'; albums: readonly FacebookAlbum[] }
  | { step: 'photos'; photos: readonly FacebookPhoto[] };

const photoId = ({ facebook_photo_id }: FacebookPhoto) => facebook_photo_id;

function tellWhyNotConnected({ name }: FacebookConnection) {
  if (name === 'cancelled') {
    const text = Language('account_social_network_facebook_auth_canceled');
    GenerateQuillhavenErrorFromClientFunctions(text);
  } else if (name === 'loginFailed' && isAndroid()) {
    showAlert({
      title: Language('mobile_photo_error_1'),
      message: Language('make_sure_facebook_app_is_installed'),
      buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
    });
  } else if (name === 'loginFailed') {
    ErrorSystemShowErrorWithErrorCode(EAppErrorID.FACEBOOK_LOGIN_PHOTO_UPLOAD_CATCH);
  }
}

/** The member's Facebook albums, and the photos of the one that they open. */
export function FacebookPanel({ allowed, onClose }: Props) {
  const [shown, setShown] = useState<Shown>({ step: 'loading' });
  const { ticked, isTicked, toggle } = useTicked(photoId, allowed);
  const isGone = useRef(false);

  /** Shows what a request brings; what comes after the panel has gone is dropped. */
  async function load(request: () => Promise<Shown>, expired: readonly number[]) {
    setShown({ step: 'loading' });
    try {
      setShown(await request());
    } catch (failure) {
      if (isGone.current) return;
      const { code, error } = networkError(failure);
      setShown({ step: expired.includes(code) ? 'access' : 'failed' });
      if (!expired.includes(code)) void genericErrorCaller(error);
    }
  }
  async function getAlbums() {
    const token = GetUserFacebookExtendedToken();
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
    if (isGone.current) return;
    if (connection.name === 'connected') {
      await getAlbums();
      return;
    }
    setShown({ step: 'access' });
    tellWhyNotConnected(connection);
  }

  const begin = useEffectEvent(getAlbums);
  useEffect(() => {
    isGone.current = false;
    void begin();
    return () => {
      isGone.current = true;
    };
  }, []);

  return (
    <Panel
      icon={<IconFacebook />}
      title="Facebook'tan Seç"
      onClose={() => onClose([])}
      footer={
        ticked.length > 0 && <AddTicked count={ticked.length} onPress={() => onClose(ticked)} />
      }
    >
      {shown.step === 'loading' && <LoadingIndicatorComp />}
      {shown.step === 'failed' && <Text style={styles.hint}>Fotoğraflar yüklenemedi.</Text>}
      {shown.step === 'access' && (
        <AccessRequest
          source="Facebook'tan"
          icon={<IconFacebook />}
          color="#1464C8"
          onAllow={() => void requestFacebookAccess()}
          onQuit={() => onClose([])}
        />
      )}
      {shown.step === 'albums' && (
        <>
          <Text style={styles.hint}>
            {shown.albums.length > 0
              ? 'Facebook albümleriniz arasından seçim yapabilirsiniz.'
              : Language('photo_upload_empty')}
          </Text>
          {shown.albums.map(({ facebook_album_id, name, cover_photo_thumbnail_url }, index) => (
            <VVButton
              key={facebook_album_id}
              testID={`photo_panel_album_${index}`}
              accessibilityLabel={name}
              onPress={() => void getPhotos(facebook_album_id)}
              style={styles.album}
            >
              <Photo source={cover_photo_thumbnail_url} style={styles.cover} />
              <Text style={styles.name}>{name}</Text>
            </VVButton>
          ))}
        </>
      )}
      {shown.step === 'photos' && (
        <TickGrid
          cells={shown.photos.map((photo) => ({
            id: photoId(photo),
            picture: photo.image_thumbnail_url,
            isTicked: isTicked(photo),
            onPress: () => toggle(photo),
          }))}
        />
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  hint: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
  album: { gap: VVStyle.responsiveSize(8) },
  cover: {
    width: '100%',
    aspectRatio: 2,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  name: { ...textStyles.strong, textAlign: 'center' },
});
