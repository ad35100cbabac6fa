/*
 * Shows one further photo of a member among the sections, with a like button on it and a spacer
 * below. Tapping the photo opens the full-screen gallery with all the member's pictures, starting
 * at this one.
 */
import { StyleSheet, View } from 'react-native';
import { EQuotingSource } from '@/components/chat/QuoteObject';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { ProfileLikeButton } from '../quoting/ProfileLikeButton';
import type { UserObject } from '../record/UserModels';
import { ProfileSpacer } from '../sections/ProfileSpacer';
import { GalleryPage } from './GalleryPage';
import { OpenProfileLightBox } from './OpenProfileLightBox';
import { photoMargin } from './photoSize';

type Props = {
  userData: UserObject;
  /** Counts from 0; the first photo stands at the top of the profile. */
  photoIndex?: number;
  /**
   * Holds the photo back until the first picture is there, so that it doesn't compete with it for
   * loading.
   */
  isFirstPictureLoaded?: boolean;
};

/** One of a member's photos between the texts. */
export function ProfileInlinePhoto({
  userData,
  photoIndex = 1,
  isFirstPictureLoaded = false,
}: Props) {
  const pictures = userData.Pictures;
  const photo = pictures[photoIndex];
  // Members with fewer photos get neither frame nor spacer: with two pictures, index 2 finds
  // nothing.
  if (!photo) return null;
  const name = `profile_inline_photo_${photoIndex}`;
  return (
    <View>
      <View style={styles.frame}>
        {isFirstPictureLoaded && (
          <GalleryPage
            photo={photo}
            index={photoIndex}
            testID={name}
            onPress={() => OpenProfileLightBox(pictures, photoIndex)}
          />
        )}
        <ProfileLikeButton
          testID={`${name}_like_button`}
          userData={userData}
          photoIndex={photoIndex}
          likeSource={EQuotingSource.profileImage}
          extraStyle={styles.heart}
        />
      </View>
      <ProfileSpacer />
    </View>
  );
}

/**
 * The frame takes its height from its width, 300 wide giving 400 high, so the texts below don't
 * jump when the photo arrives. Hidden overflow clips the photo to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    marginTop: VVStyle.responsiveSize(20),
    marginHorizontal: photoMargin,
    aspectRatio: 3 / 4,
    borderRadius: VVStyle.responsiveSize(12),
    overflow: 'hidden',
    backgroundColor: '#f0f0f0',
  },
  heart: { top: VVStyle.responsiveSize(16), right: VVStyle.responsiveSize(16) },
});
