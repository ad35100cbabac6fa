/*
 * Draws the round, blurred button with a cross in a photo's corner. It deletes nothing itself: a
 * press only calls `onPress`, and the caller decides what follows.
 */
import { StyleSheet } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { BlurredView } from '@/components/user-interface/modals/BlurredView';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/**
 * `index` counts from 0. The test ID uses it unchanged, while the spoken label adds 1, so the
 * first photo has "photo_delete_button_0" and is read out with the number 1.
 */
type Props = { index: number; onPress: () => void };

export function DeletePhotoButton({ index, onPress }: Props) {
  return (
    <VVButton
      testID={`photo_delete_button_${index}`}
      accessibilityLabel={`${Language('msg_delete_button')} ${index + 1}`}
      onPress={onPress}
      style={styles.button}
    >
      <BlurredView blurType="dark" blurAmount={10} style={styles.circle}>
        <IconClose size={VVStyle.responsiveSize(14)} color={Colors.White} />
      </BlurredView>
    </VVButton>
  );
}

const size = VVStyle.responsiveSize(26);
/**
 * Half the width as radius makes the square a circle, and `overflow` clips the blur to it.
 */
const styles = StyleSheet.create({
  button: { width: size, height: size },
  circle: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: size / 2,
  },
});
