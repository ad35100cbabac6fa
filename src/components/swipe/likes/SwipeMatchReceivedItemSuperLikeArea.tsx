/*
 * Lays a coloured fade, three stars and a short label over a tile. The first two of the three
 * evenly spaced colours are fully transparent, so the upper half of the picture stays clear and
 * the tint grows from the middle down. Touches go through to the picture beneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { IconSuperLikeThreeStar } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/** Lies over the picture of somebody who has sent a super like. */
export const SwipeMatchReceivedItemSuperLikeArea = () => (
  <LinearGradient
    testID="swipe_match_super_like"
    colors={['#7DC9C900', '#7DC9C900', '#01918F']}
    style={styles.area}
  >
    <View style={styles.stars}>
      <IconSuperLikeThreeStar size={VVStyle.responsiveSize(56)} />
    </View>
    <View style={styles.pill}>
      <Text numberOfLines={1} style={styles.text}>
        {Language('swipe_sent_super_like_short')}
      </Text>
    </View>
  </LinearGradient>
);

/**
 * The stars are 56 high in a box of 48, so they stick out by 4 above and below and the label sits
 * closer. Of the 80 at the bottom, buttons and name take 36 + 8 + 24 = 68.
 */
const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: VVStyle.responsiveSize(8),
    // Clear of the name and the buttons.
    paddingBottom: VVStyle.responsiveSize(80),
    pointerEvents: 'none',
  },
  stars: { height: VVStyle.responsiveSize(48), justifyContent: 'center' },
  pill: {
    maxWidth: '100%',
    height: VVStyle.responsiveSize(22),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(10),
    borderRadius: VVStyle.responsiveSize(11),
    backgroundColor: Colors.White,
  },
  text: { ...textStyles.badge, color: '#00616B' },
});
