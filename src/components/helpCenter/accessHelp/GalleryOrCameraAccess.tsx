/*
 * Lays out a fixed help page that leads from the phone's settings to the photo and camera
 * permissions, alternating drawn pictures with localized text. It holds no state and handles no
 * press of its own: HelpPage brings the header, the scrolling and the call that passes on the
 * page's name. The order of the elements is the reading order, so a picture and the text that
 * explains it have to move together.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { HelpPage } from '../HelpPage';
import { AllPhotosPicture } from '../pictures/AllPhotosPicture';
import { AppsWithPhotosPicture } from '../pictures/AppsWithPhotosPicture';
import { CameraSwitchPicture } from '../pictures/CameraSwitchPicture';
import { OpenSettingsPicture } from '../pictures/OpenSettingsPicture';
import { PhotosOrCameraPicture } from '../pictures/PhotosOrCameraPicture';
import { PrivacySettingsPicture } from '../pictures/PrivacySettingsPicture';
import { StepMark } from './StepMark';

/**
 * Takes the component itself, not an element, and creates it without props, so it suits pictures
 * that need none. The picture fills the width inside the border and derives its height from that:
 * a frame 320 wide leaves 318, which gives a height of 190.
 */
const Framed = ({ Picture }: { Picture: ComponentType }) => (
  <View style={styles.frame}>
    <Picture />
  </View>
);

/** How to let the app use the phone's photos and its camera. */
export const GalleryOrCameraAccess = () => (
  <HelpPage name="GalleryOrCameraAccess" title={Language('access_help_title')}>
    <View style={styles.content}>
      <Text style={styles.text}>{Language('access_help_intro')}</Text>
      <StepMark number={1} />
      <Framed Picture={OpenSettingsPicture} />
      <Text style={styles.text}>{Language('access_help_step_1')}</Text>
      <StepMark />
      <Framed Picture={PrivacySettingsPicture} />
      <Framed Picture={PhotosOrCameraPicture} />
      <Text style={styles.text}>{Language('access_help_step_2')}</Text>
      <Text role="heading" style={styles.title}>
        {Language('access_help_photos_title')}
      </Text>
      <Framed Picture={AppsWithPhotosPicture} />
      <Framed Picture={AllPhotosPicture} />
      <Text style={styles.text}>{Language('access_help_photos')}</Text>
      <Text role="heading" style={styles.title}>
        {Language('access_help_camera_title')}
      </Text>
      <Framed Picture={CameraSwitchPicture} />
      <Text style={styles.text}>{Language('access_help_camera')}</Text>
    </View>
  </HelpPage>
);

/**
 * The gap applies between all children, and a title's top margin is added to it. The frame needs
 * overflow 'hidden' because the picture's background has square corners, which would otherwise
 * cover the rounded ones.
 */
const styles = StyleSheet.create({
  content: {
    gap: VVStyle.responsiveSize(16),
    paddingHorizontal: 21,
    paddingTop: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(40),
  },
  text: { ...textStyles.body, color: Colors.VVText2 },
  title: { ...textStyles.title, marginTop: VVStyle.responsiveSize(24) },
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: VVStyle.responsiveSize(8),
  },
});
