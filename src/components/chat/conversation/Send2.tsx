/*
 * Draws a photo button on a square of 44 units, as large as that of the send button. It chooses
 * and uploads nothing itself: a press only calls `onPhotoPress`.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { NewIconChatPhotoUpload } from '@/components/icons/NewIcons';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

type Props = { containerStyle?: ViewStyle; onPhotoPress: () => void };

/** Sends a photo instead of words. */
export function Send2({ containerStyle, onPhotoPress }: Props) {
  return (
    <VVButton
      testID="chat_screen_footer_photo_button"
      accessibilityLabel={Language('photo_upload_modal_title')}
      onPress={onPhotoPress}
      style={[styles.button, containerStyle]}
    >
      <NewIconChatPhotoUpload active size={VVStyle.responsiveSize(35)} />
    </VVButton>
  );
}

/**
 * Centred across, unlike the send button: (44 - 35) / 2 leaves 4.5 units at either side of the
 * icon, and 5 stay free below.
 */
const styles = StyleSheet.create({
  button: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: VVStyle.responsiveSize(5),
  },
});
