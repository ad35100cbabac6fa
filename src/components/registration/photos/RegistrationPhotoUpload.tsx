/*
 * Loads the new member's profile, lets photos be added to it and leads on to the home screen. The
 * number of suitable photos decides between the "continue" and "later" buttons, whether the
 * reasons for a photo are shown, and whether leaving brings up a warning first. The photo area
 * gets the same refresh as the retry button, and a fresh profile brings the new count into all of
 * these.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { PhotoGuideLink } from '@/components/profileEdit/photos/PhotoGuideLink';
import { ProfileEditPhotoArea } from '@/components/profileEdit/photos/ProfileEditPhotoArea';
import { areaMargin } from '@/components/profileEdit/photos/photoAreaGeometry';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { NavigateToHome } from '@/navigation/NavigationFunctions';
import { RegistrationStep, stepMargin } from '../frame/RegistrationStep';
import { builtInQuestion } from '../questions/builtInQuestion';
import { EmptyRegistrationQuestionState } from '../questions/RegistrationQuestionState';
import { PhotoReasons } from './PhotoReasons';
import { useFirstPhotos } from './useFirstPhotos';
import { useWayHome } from './useWayHome';

/** The last step of the registration: the first photos, and the way in. */
export function RegistrationPhotoUpload() {
  const { phase, answer: profile, error, refresh } = useFirstPhotos();
  // Counts as zero while there is no profile, so the "later" button is there during loading and
  // after a failure too.
  const photoCount = profile?.NumberOfPicturesSuitable ?? 0;
  // Has to run on each render with the current count, because the hook remembers once enough
  // photos have been reached.
  const tryToSkip = useWayHome(photoCount);
  // The title and description wait for the profile; before that the step shows an empty question.
  const questionState = profile
    ? builtInQuestion(
        'photoupload',
        'register_photo_upload_title',
        'register_photo_upload_description',
        99,
      )
    : EmptyRegistrationQuestionState;

  // Back and "continue" leave with the plain warning, and "later" with the one about having no
  // photo. A long press on back goes home without asking. The loading, failure and profile parts
  // are tested separately, so a profile that is still held stays visible whatever the phase.
  return (
    <RegistrationStep
      questionState={questionState}
      onBack={() => tryToSkip('plain')}
      onLongBack={() => NavigateToHome()}
      footer={
        photoCount > 0 ? (
          <VVGenericButton
            testID="register_photo_upload_continue_button"
            title={Language('ios_help_page_continue_text')}
            style={EVVGenericButtonStyle.primary}
            onPress={() => tryToSkip('plain')}
          />
        ) : (
          <VVGenericButton
            testID="register_photo_upload_later_button"
            title={Language('register_photo_upload_later')}
            onPress={() => tryToSkip('withoutPhoto')}
          />
        )
      }
    >
      {phase === 'loading' && <LoadingIndicatorComp />}
      {phase === 'failed' && (
        <LoadFailed
          testID="register_photo_upload_load_failed"
          error={error}
          onTryAgain={() => void refresh()}
        />
      )}
      {profile && (
        <>
          <PhotoGuideLink testID="register_photo_upload_guide_button" />
          <View style={styles.photos}>
            <ProfileEditPhotoArea
              userEditObject={profile}
              refreshFunction={refresh}
              isRegisterPage
            />
          </View>
          {photoCount === 0 && <PhotoReasons />}
        </>
      )}
    </RegistrationStep>
  );
}

/**
 * The difference undoes the padding of the step: with an areaMargin of 16 and a stepMargin of 24
 * it would be -8, leaving the tiles 16 from the edge.
 */
const styles = StyleSheet.create({
  // The tiles are measured for a margin of their own.
  photos: { marginHorizontal: areaMargin - stepMargin },
});
