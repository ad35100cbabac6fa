/*
 * Draws the column of buttons below the selected photos: upload first when there is something to
 * upload, then the four sources, then the option to put it off. Nothing is picked or sent here.
 * Presses go out through callbacks, and a source button passes the name that its owner uses to
 * open the right picker.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  IconFacebook,
  IconGallery,
  IconInstagram,
  IconPhotoUploadCamera,
} from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { ChosenPhoto } from './selection';

type SourceButtonProps = {
  testID: string;
  title: string;
  icon?: ReactNode;
  /**
   * Switches to the filled green look with white text; false when left out.
   */
  isUpload?: boolean;
  onPress: () => void;
};
/**
 * The empty view after the title is as wide as the icon's place before it, so the title is centred
 * in the whole button. Without it the text would sit off centre. A button with no icon keeps both
 * places and lines up with the others.
 */
function SourceButton({ testID, title, icon, isUpload = false, onPress }: SourceButtonProps) {
  return (
    <VVButton
      testID={testID}
      accessibilityLabel={title}
      onPress={onPress}
      style={[styles.button, isUpload && styles.upload]}
    >
      <View style={styles.icon}>{icon}</View>
      <Text style={[styles.buttonText, isUpload && styles.uploadText]}>{title}</Text>
      <View style={styles.icon} />
    </VVButton>
  );
}

type Props = {
  /**
   * Number of photos selected so far; at 0 the upload button is left out.
   */
  count: number;
  onUpload: () => void;
  onSource: (source: ChosenPhoto['type']) => void;
  /** Only a registration can put it off. */
  onLater?: () => void;
};

/** What can be done with the selection, and where more photos come from. */
export function PhotoSources({ count, onUpload, onSource, onLater }: Props) {
  // The test is count > 0 and not just count, because a bare 0 would be rendered as a child, and
  // React Native doesn't allow text outside a Text. With 1 photo the title is the singular without
  // a number; with 3 it is the plural followed by (3).
  return (
    <View style={styles.buttons}>
      {count > 0 && (
        <SourceButton
          testID="photo_upload_start"
          title={count > 1 ? `Fotoğrafları Yükle (${count})` : 'Fotoğrafı Yükle'}
          icon={<IconGallery color={Colors.White} />}
          isUpload
          onPress={onUpload}
        />
      )}
      <SourceButton
        testID="photo_upload_from_facebook"
        title="Facebook'tan Seç"
        icon={<IconFacebook />}
        onPress={() => onSource('facebook')}
      />
      <SourceButton
        testID="photo_upload_from_instagram"
        title="Instagram'dan Seç"
        icon={<IconInstagram />}
        onPress={() => onSource('instagram')}
      />
      <SourceButton
        testID="news_feed_status_share_select_photo_009"
        title="Galeriden Seç"
        icon={<IconGallery />}
        onPress={() => onSource('gallery')}
      />
      <SourceButton
        testID="photo_upload_from_camera"
        title="Fotoğraf Çek"
        icon={<IconPhotoUploadCamera />}
        onPress={() => onSource('camera')}
      />
      {onLater && (
        <SourceButton testID="photo_upload_later" title="Daha Sonra Yükle" onPress={onLater} />
      )}
    </View>
  );
}

/**
 * In SourceButton's style arrays the upload styles come after the basic ones, so their border and
 * text colours win.
 */
const styles = StyleSheet.create({
  buttons: { gap: VVStyle.responsiveSize(12) },
  button: {
    minHeight: VVStyle.responsiveSize(52),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(14),
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: VVStyle.responsiveSize(12),
  },
  upload: { borderColor: '#1B8A5A', backgroundColor: '#1B8A5A' },
  icon: { width: VVStyle.responsiveSize(28) },
  buttonText: { ...textStyles.label, flex: 1, textAlign: 'center' },
  uploadText: { color: Colors.White },
});
