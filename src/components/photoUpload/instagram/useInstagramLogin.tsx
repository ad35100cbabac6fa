import { useEffect, useRef, useState } from 'react';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { DarkSurface } from '@/components/user-interface/modals/DarkSurface';
import {
  hideGlobalModal,
  showGlobalModal,
} from '@/components/user-interface/modals/showGlobalModal';
import { VVShowSimpleError } from '@/components/user-interface/modals/VVShowSimpleError';
import { Language } from '@/localization/Language';
import { GenerateInstagramVerifyURL } from '@/member/instagramAddress';
import { openLink } from '@/platform/device/links';
import { GetRandomUUID } from '@/platform/device/random';
import { onReturn } from '@/platform/screen/onReturn';

/** The trip through the system's browser on which a member connects Instagram. */
export type InstagramLogin = {
  /** Opens the connection page; the app waits under a dark layer. */
  show: () => Promise<void>;
  /** Ends the waiting. Call it as soon as the check has its answer. */
  hide: () => void;
};

type Wish = {
  /** Runs whenever the member is back: ask the server whether the connection is there, then `hide`. */
  successCheck: () => void;
  websiteUrl?: () => Promise<string>;
};

const Waiting = () => (
  <DarkSurface>
    <LoadingIndicatorComp color={Colors.White} />
  </DarkSurface>
);

function createInstagramLogin({ successCheck, websiteUrl }: Required<Wish>): InstagramLogin {
  const modalKey = GetRandomUUID();
  let isWaiting = false;
  let stopWaiting = () => {};

  const hide = () => {
    isWaiting = false;
    stopWaiting();
    hideGlobalModal(modalKey);
  };
  const show = async () => {
    if (isWaiting) return;
    isWaiting = true;
    try {
      const url = await websiteUrl();
      // The member may have left the page that asked.
      if (!isWaiting) return;
      showGlobalModal({
        modalKey,
        label: Language('ui_loading'),
        fullScreen: true,
        isLocked: true,
        Component: Waiting,
      });
      stopWaiting = onReturn(successCheck);
      await openLink(url);
    } catch {
      hide();
      VVShowSimpleError(Language('instagram_page_not_opened'));
    }
  };
  return { show, hide };
}

/**
 * For everything that connects Instagram:
 *
 * ```tsx
 * const instagram = useInstagramLogin({ successCheck: () => void check().finally(instagram.hide) });
 * <VVButton onPress={() => void instagram.show()}>…
 * ```
 */
export function useInstagramLogin({
  successCheck,
  websiteUrl = GenerateInstagramVerifyURL,
}: Wish): InstagramLogin {
  const latest = useRef(successCheck);
  latest.current = successCheck;
  const [login] = useState(() =>
    createInstagramLogin({ successCheck: () => latest.current(), websiteUrl }),
  );
  useEffect(() => login.hide, [login]);
  return login;
}
