/*
 * Reads Instagram photos page by page, adds each page to the earlier ones and keeps `next` as the
 * key to the following page. An empty first page leads to the access step unless access was asked
 * for before; then the empty list is shown. After a login the member's settings are read, and a
 * token in them starts the list from its first page.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { api } from '@/api/api';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import type { InstagramPhoto } from '@/api/records';
import { useIsThere } from '@/components/user-interface/useIsThere';
import { Language } from '@/localization/Language';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { useInstagramLogin } from '../instagram/useInstagramLogin';
import { missingInstagram, networkError } from '../modal/networkError';

type Shown =
  | { step: 'loading' | 'failed' | 'access' }
  | { step: 'photos'; photos: readonly InstagramPhoto[]; next: string; isLoadingMore?: boolean };

/** The photos that the member has in Instagram, a page at a time. */
export function useInstagramPhotos() {
  const [shown, setShown] = useState<Shown>({ step: 'loading' });
  const isThere = useIsThere();
  // A ref, since it must outlast renders without causing one.
  const wasAsked = useRef(false);

  const askForAccess = () => {
    wasAsked.current = true;
    setShown({ step: 'access' });
  };

  async function getPhotos(next = '', earlier: readonly InstagramPhoto[] = []) {
    // The list as it stood before this request. If a later page fails, it is put back with the
    // same `next`, so the photos stay and that page can be asked for again.
    const before: Shown = { step: 'photos', photos: earlier, next };
    setShown(next === '' ? { step: 'loading' } : { ...before, isLoadingMore: true });
    try {
      const { items, data } = await api.socialNetworks.get.SocialNetworkInstagramPhotos(next);
      // Nothing at all may mean that Instagram hides it.
      if (next === '' && items.length === 0 && !wasAsked.current) askForAccess();
      else setShown({ step: 'photos', photos: [...earlier, ...items], next: data.next });
    } catch (failure) {
      if (!isThere()) return;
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
      // Settings that could not be read end the check without the verification error, which is
      // kept for an answer that holds no token.
      if (!answer || !isThere()) return;
      if (answer.social_network_model?.instagram_extended_accesstoken) await getPhotos();
      else
        GenerateQuillhavenErrorFromClientFunctions(Language('instagram_modal_verification_error'));
    },
  });

  const begin = useEffectEvent(() => getPhotos());
  useEffect(() => void begin(), []);
  return { shown, getPhotos, requestInstagramAccess: login.show };
}
