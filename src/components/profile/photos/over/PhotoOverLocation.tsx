/*
 * Draws a half-transparent pill with a pin and the member's location, centred above the action
 * buttons.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconLocationPin } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Where the member lives, on the photo. */
export function PhotoOverLocation({ locationText }: { locationText?: string | null }) {
  // Null, undefined and an empty text all leave the pill out, and no gap is kept for it.
  if (!locationText) return null;
  // Touches pass through to the photo below.
  return (
    <View pointerEvents="none" style={styles.pill}>
      <IconLocationPin size={VVStyle.responsiveSize(20)} color={Colors.White} />
      <Text numberOfLines={1} testID="profile_photo_over_location" style={styles.text}>
        {locationText}
      </Text>
    </View>
  );
}

/**
 * The pill is at most as wide as its parent, and the text may shrink within it: a long place name
 * is cut to one line while the pin keeps its size.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    maxWidth: '100%',
    height: VVStyle.responsiveSize(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingLeft: VVStyle.responsiveSize(8),
    paddingRight: VVStyle.responsiveSize(12),
    borderWidth: 1,
    borderColor: Colors.White,
    borderRadius: VVStyle.responsiveSize(15),
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  text: { ...textStyles.small, flexShrink: 1, color: Colors.White },
});
