/*
 * Draws the top row of the modal: an optional back button, the source's icon, a heading and an
 * optional close button. Icon and title are looked up by header type in one table, and an opened
 * Facebook album may put its own name in place of the title. The header only reports presses;
 * where they lead is up to the screen that draws it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  IconClose,
  IconFacebook,
  IconGallery,
  IconInstagram,
  IconPhotoUploadCamera,
} from '@/components/icons/Icons';
import { NewIconBack } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';

/**
 * Names and values are equal, and match those of the modal's states where both exist. SourceFailed
 * relies on this when it looks up a header type by a state's value, so a rename has to be made on
 * both sides.
 */
export enum EVVPhotoUploadModalHeaderType {
  main = 'main',
  facebook = 'facebook',
  facebookAlbum = 'facebookAlbum',
  facebookPhoto = 'facebookPhoto',
  instagram = 'instagram',
  instagramPhoto = 'instagramPhoto',
  camera = 'camera',
  gallery = 'gallery',
  preview = 'preview',
}

/**
 * Shared by the source and its photos, which look the same in the header. Without "as const" the
 * title would widen to a plain string.
 */
const instagram = { icon: <IconInstagram />, title: 'photo_upload_modal_title_instagram' } as const;
/**
 * The Record type makes the compiler ask for an entry for each header type. The one for preview is
 * empty on purpose of the types: both fields are optional, and its heading has no text.
 */
const titles: Record<EVVPhotoUploadModalHeaderType, { icon?: ReactNode; title?: TextKey }> = {
  main: { title: 'photo_upload_modal_title' },
  facebook: { icon: <IconFacebook />, title: 'photo_upload_modal_title_facebook' },
  facebookAlbum: { icon: <IconFacebook />, title: 'photo_upload_modal_title_facebook_album' },
  facebookPhoto: { icon: <IconFacebook />, title: 'photo_upload_modal_title_facebook' },
  instagram,
  instagramPhoto: instagram,
  camera: { icon: <IconPhotoUploadCamera />, title: 'photo_upload_modal_title_camera' },
  gallery: { icon: <IconGallery />, title: 'photo_upload_modal_title_gallery' },
  preview: {},
};

type Props = {
  currentState?: EVVPhotoUploadModalHeaderType;
  /**
   * The flag alone decides whether the button is drawn; a handler passed without it is never
   * called. The close button works the same way.
   */
  showBackButton?: boolean;
  onBackButtonPress?: () => void;
  showCloseButton?: boolean;
  onCloseButtonPress?: () => void;
  /**
   * Read only for facebookPhoto; other header types ignore it.
   */
  customPayload?: { title?: string };
};

/** Says which source the member is in, with the ways out. */
export function VVPhotoUploadModalHeader({
  currentState = EVVPhotoUploadModalHeaderType.main,
  showBackButton = false,
  onBackButtonPress,
  showCloseButton = false,
  onCloseButtonPress,
  customPayload,
}: Props) {
  const { icon, title } = titles[currentState];
  // True for the photos inside an album, not for the facebookAlbum type. If the album's name is
  // missing or empty, the heading falls back to the table's title.
  const isAlbum = currentState === EVVPhotoUploadModalHeaderType.facebookPhoto;
  return (
    <View style={styles.header}>
      {showBackButton && (
        <IconButton
          testID="photo_upload_back"
          label={Language('profile_return')}
          onPress={onBackButtonPress}
          style={styles.back}
        >
          <NewIconBack color={Colors.VVText3} />
        </IconButton>
      )}
      {icon}
      <Text role="heading" numberOfLines={2} style={styles.title}>
        {(isAlbum && customPayload?.title) || (title && Language(title))}
      </Text>
      {showCloseButton && (
        <IconButton
          testID="photo_upload_close"
          label={Language('ui_close')}
          onPress={onCloseButtonPress}
          style={styles.close}
        >
          <IconClose color={Colors.VVText4} />
        </IconButton>
      )}
    </View>
  );
}

/**
 * The least height of the row, kept even when neither button is drawn.
 */
const size = VVStyle.responsiveSize(44);
/** The drawing and not the touch area stands in line with the content. */
const overhang = -VVStyle.responsiveSize(10);

/**
 * The negative margins pull the buttons outwards. If sizes were not scaled, back would get -10 on
 * its left and -5 on its right, which narrows the gap of 10 before the next item to 5.
 */
const styles = StyleSheet.create({
  header: {
    width: '100%',
    minHeight: size,
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(10),
  },
  title: { ...textStyles.heading, flex: 1 },
  back: { marginLeft: overhang, marginRight: overhang / 2 },
  close: { marginRight: overhang },
});
