/*
 * Chooses how the member's photos are presented. On the registration page, a profile without
 * photos gets one large round button, and one with photos gets the bare mosaic. Elsewhere the
 * mosaic stands between a heading with a hint and the link to the photo guide. Whichever form is
 * shown, `refreshFunction` is passed on to what changes the photos.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconPhotoAdd } from '@/components/icons/Icons';
import { ShowVVPhotoUploadModal } from '@/components/photoUpload/ShowVVPhotoUploadModal';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { RefreshProfile } from '../model/RefreshProfile';
import type { UserEditObject } from '../model/UserEditObject';
import { PhotoGuideLink } from './PhotoGuideLink';
import { PhotoMosaic } from './PhotoMosaic';
import { areaMargin } from './photoAreaGeometry';

type Props = {
  userEditObject: UserEditObject;
  /**
   * Without it changes are still made, but nothing loads the profile anew.
   */
  refreshFunction?: RefreshProfile;
  /** The registration has words and a guide of its own. */
  isRegisterPage?: boolean;
};

/**
 * Being outside the component, the default is the same function at each render, so it can't look
 * like a changed prop further down.
 */
const nothing = () => {};

/** The member's photos: add, open and delete them, and put them in order by dragging. */
export function ProfileEditPhotoArea({
  userEditObject,
  refreshFunction = nothing,
  isRegisterPage = false,
}: Props) {
  // This only creates the element. The mosaic mounts, and its hooks run, only in a branch that
  // returns it.
  const mosaic = <PhotoMosaic userEditObject={userEditObject} refreshFunction={refreshFunction} />;
  if (isRegisterPage) {
    // Photos waiting for approval count as well, so the button gives way to the mosaic after the
    // first upload and doesn't wait for the approval.
    if (userEditObject.NumberOfPicturesSuitable > 0) return mosaic;
    // The upload gets a callback that passes `true`, which tells the refresh that something has
    // changed.
    return (
      <VVButton
        testID="register_first_photo_add_button"
        accessibilityLabel={Language('mobile_photo_add_photo')}
        onPress={() => ShowVVPhotoUploadModal(() => refreshFunction(true))}
        style={styles.first}
      >
        <IconPhotoAdd />
        <Text style={styles.firstText}>{Language('mobile_photo_add_photo')}</Text>
      </VVButton>
    );
  }
  return (
    <View style={styles.area}>
      <View>
        <Text role="heading" aria-level={2} style={styles.title}>
          {Language('profile_edit_photos_waiting_or_denied_4')}
        </Text>
        <Text style={styles.hint}>{Language('edit_photo_area_desc')}</Text>
      </View>
      {mosaic}
      <PhotoGuideLink testID="register_edit_photo_guide_button" />
    </View>
  );
}

const circle = VVStyle.responsiveSize(200);

/**
 * `areaMargin` comes from the module that also works out the tile size from the window width, so
 * change the margin there and not here. The registration page returns before this style is used,
 * so its mosaic gets no padding from here.
 */
const styles = StyleSheet.create({
  area: {
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: areaMargin,
    paddingVertical: VVStyle.responsiveSize(12),
  },
  title: textStyles.title,
  hint: { ...textStyles.small, color: Colors.VVText2 },
  first: {
    alignSelf: 'center',
    width: circle,
    height: circle,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(12),
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: circle / 2,
    backgroundColor: Colors.BackgroundGrey,
  },
  firstText: { ...textStyles.label, color: Colors.VVText2 },
});
