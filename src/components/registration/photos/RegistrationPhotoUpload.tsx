import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconCamera } from '@/components/icons/Icons';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { ProfileEditPhotoArea } from '@/components/profileEdit/photos/ProfileEditPhotoArea';
import { ProfileEditPhotoGuideModal } from '@/components/profileEdit/photos/ProfileEditPhotoGuideModal';
import { areaMargin } from '@/components/profileEdit/photos/photoAreaGeometry';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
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
  const [isGuideVisible, setIsGuideVisible] = useState(false);
  const photoCount = profile?.NumberOfPicturesSuitable ?? 0;
  const tryToSkip = useWayHome(photoCount);
  const questionState = profile
    ? builtInQuestion(
        'photoupload',
        'register_photo_upload_title',
        'register_photo_upload_description',
        99,
      )
    : EmptyRegistrationQuestionState;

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
          <VVButton
            testID="register_photo_upload_guide_button"
            accessibilityLabel={Language('edit_photo_guide_button')}
            onPress={() => setIsGuideVisible(true)}
            style={styles.guide}
          >
            <IconCamera size={VVStyle.responsiveSize(20)} color={Colors.VVText2} />
            <Text style={styles.guideText}>{Language('edit_photo_guide_button')}</Text>
          </VVButton>
          <View style={styles.photos}>
            <ProfileEditPhotoArea
              userEditObject={profile}
              refreshFunction={refresh}
              isRegisterPage
            />
          </View>
          {photoCount === 0 && <PhotoReasons />}
          <ProfileEditPhotoGuideModal isVisible={isGuideVisible} setVisible={setIsGuideVisible} />
        </>
      )}
    </RegistrationStep>
  );
}

const styles = StyleSheet.create({
  guide: {
    alignSelf: 'flex-start',
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  guideText: { ...textStyles.label, color: Colors.VVText2, textDecorationLine: 'underline' },
  // The tiles are measured for a margin of their own.
  photos: { marginHorizontal: areaMargin - stepMargin },
});
