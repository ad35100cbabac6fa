import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { api } from '@/api/api';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import type { InstagramPhoto } from '@/api/records';
import { IconInstagram } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { useInstagramLogin } from '../instagram/useInstagramLogin';
import { missingInstagram, networkError } from '../modal/networkError';
import { AccessRequest } from './AccessRequest';
import { AddTicked } from './AddTicked';
import { Panel } from './Panel';
import { TickGrid } from './TickGrid';
import { useTicked } from './useTicked';

type Props = { allowed: number; onClose: (photos: readonly InstagramPhoto[]) => void };
type Shown =
  | { step: 'loading' | 'failed' | 'access' }
  | { step: 'photos'; photos: readonly InstagramPhoto[]; next: string; isLoadingMore?: boolean };

const photoId = ({ instagram_media_id }: InstagramPhoto) => instagram_media_id;

/** The member's Instagram photos, a page at a time. */
export function InstagramPanel({ allowed, onClose }: Props) {
  const [shown, setShown] = useState<Shown>({ step: 'loading' });
  const { ticked, isTicked, toggle } = useTicked(photoId, allowed);
  const isGone = useRef(false);
  const wasAsked = useRef(false);

  const askForAccess = () => {
    wasAsked.current = true;
    setShown({ step: 'access' });
  };

  async function getPhotos(next = '', earlier: readonly InstagramPhoto[] = []) {
    const before: Shown = { step: 'photos', photos: earlier, next };
    setShown(next === '' ? { step: 'loading' } : { ...before, isLoadingMore: true });
    try {
      const { items, data } = await api.socialNetworks.get.SocialNetworkInstagramPhotos(next);
      // Nothing at all may mean that Instagram hides it.
      if (next === '' && items.length === 0 && !wasAsked.current) askForAccess();
      else setShown({ step: 'photos', photos: [...earlier, ...items], next: data.next });
    } catch (failure) {
      if (isGone.current) return;
      const { code, error } = networkError(failure);
      if (code === missingInstagram) {
        askForAccess();
        return;
      }
      setShown(next === '' ? { step: 'failed' } : before);
      void genericErrorCaller(error);
    }
  }

  const login = useInstagramLogin({
    successCheck: async () => {
      const answer = await api.settings.get.MeSettings().catch(() => undefined);
      login.hide();
      if (!answer || isGone.current) return;
      if (answer.social_network_model?.instagram_extended_accesstoken) await getPhotos();
      else
        GenerateQuillhavenErrorFromClientFunctions(Language('instagram_modal_verification_error'));
    },
  });

  const begin = useEffectEvent(() => getPhotos());
  useEffect(() => {
    isGone.current = false;
    void begin();
    return () => {
      isGone.current = true;
    };
  }, []);

  return (
    <Panel
      icon={<IconInstagram />}
      title="Instagram'dan Seç"
      onClose={() => onClose([])}
      footer={
        ticked.length > 0 && <AddTicked count={ticked.length} onPress={() => onClose(ticked)} />
      }
    >
      {shown.step === 'loading' && <LoadingIndicatorComp />}
      {shown.step === 'failed' && <Text style={styles.hint}>Fotoğraflar yüklenemedi.</Text>}
      {shown.step === 'access' && (
        <AccessRequest
          source="Instagram'dan"
          icon={<IconInstagram color={Colors.White} />}
          color="#C13584"
          onAllow={() => void login.show()}
          onQuit={() => onClose([])}
        />
      )}
      {shown.step === 'photos' && (
        <>
          <TickGrid
            cells={shown.photos.map((photo) => ({
              id: photoId(photo),
              picture: photo.thumbnail_url,
              isTicked: isTicked(photo),
              onPress: () => toggle(photo),
            }))}
          />
          {shown.isLoadingMore && <LoadingIndicatorComp />}
          {shown.next !== '' && !shown.isLoadingMore && (
            <VVGenericButton
              testID="photo_panel_more"
              title="Devamını Göster"
              onPress={() => void getPhotos(shown.next, shown.photos)}
            />
          )}
        </>
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  hint: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
});
