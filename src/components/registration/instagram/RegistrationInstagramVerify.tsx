/*
 * Checks on mount whether the session already holds an Instagram token, and shows the offer to
 * connect only if it doesn't. Until then the step has an empty question and a loading indicator. A
 * successful login runs the same check again. Connecting, declining, going back and a failed check
 * all end in goOn, which leads to the photo upload.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { QuillhavenError } from '@/api/errors';
import { useInstagramLogin } from '@/components/photoUpload/instagram/useInstagramLogin';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { GetSession } from '@/member/sessionActions';
import { NavigateToRegisterSubPages } from '@/navigation/NavigationFunctions';
import { RegistrationStep } from '../frame/RegistrationStep';
import { builtInQuestion } from '../questions/builtInQuestion';
import { EmptyRegistrationQuestionState } from '../questions/RegistrationQuestionState';

/** Only an empty token says that Instagram isn't connected; a session without one doesn't ask for it. */
const isConnected = (token: string | null | undefined) => token !== null && token !== '';

/** Offers a new member to connect Instagram before the photos are chosen. */
export function RegistrationInstagramVerify() {
  const [isAsking, setIsAsking] = useState(false);
  // Set by the first departure and by unmounting, so a session answer that comes late can't
  // navigate a second time.
  const hasLeft = useRef(false);
  const goOn = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    NavigateToRegisterSubPages('RegistrationPhotoUpload');
  };
  const checkSession = async () => {
    try {
      const { session } = await GetSession();
      // An empty string or null leads to the question; undefined counts as connected and moves on.
      if (isConnected(session.social_media.instagram_extended_accesstoken)) goOn();
      else setIsAsking(true);
    } catch (failure) {
      // A failed check must not hold up the registration, so the member moves on first. Errors of
      // other kinds are then thrown again, to surface as unhandled rejections.
      goOn();
      if (!(failure instanceof QuillhavenError)) throw failure;
    }
  };
  const instagram = useInstagramLogin({
    successCheck: () => {
      // The login is hidden before the session is asked, so it doesn't cover the step if the token
      // is still missing.
      instagram.hide();
      void checkSession();
    },
  });
  const begin = useEffectEvent(checkSession);
  useEffect(() => {
    void begin();
    return () => {
      hasLeft.current = true;
    };
  }, []);

  return (
    <RegistrationStep
      questionState={
        isAsking
          ? builtInQuestion('instagram', 'ui_social_popup_26', 'register_instagram_detail', 98)
          : EmptyRegistrationQuestionState
      }
      onBack={goOn}
      footer={
        <>
          <VVGenericButton
            title={Language('photo_upload_modal_instagram_connect')}
            style={EVVGenericButtonStyle.primary}
            onPress={() => void instagram.show()}
          />
          <VVGenericButton title={Language('push_notification_deny_1')} onPress={goOn} />
        </>
      }
    >
      {!isAsking && <LoadingIndicatorComp />}
    </RegistrationStep>
  );
}
