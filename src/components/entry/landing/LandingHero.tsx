/*
 * Draws the top of the landing page in layers: the picture fills the box, a white band with the
 * slogan covers its foot, and a round badge sits across the band's upper edge. The picture is left
 * out of the first frame. As the box has its size and colour without it, nothing moves when it
 * appears.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { RingsPicture } from '../look/RingsPicture';
import { useFirstFrame } from '../look/useFirstFrame';
import { LandingPicture } from './LandingPicture';

/** The picture and, on a band across its foot, the invitation. */
export function LandingHero() {
  const isFirstFrame = useFirstFrame();
  return (
    <View style={styles.hero}>
      {!isFirstFrame && <LandingPicture />}
      <View style={styles.badge}>
        <RingsPicture />
      </View>
      <View style={styles.band}>
        <Text
          accessibilityRole="header"
          style={styles.slogan}
          numberOfLines={2}
          adjustsFontSizeToFit
        >
          {Language('landing_mobile_page_slogan')}
        </Text>
      </View>
    </View>
  );
}

/**
 * Sets the band's height and the place of the badge, so the two move together.
 */
const bandHeight = VVStyle.responsiveSize(55);
const badge = VVStyle.responsiveSize(62);

/**
 * Unscaled, the badge starts at 55 − 62 / 3 ≈ 34 from the bottom, so a third of it lies on the
 * band and two thirds on the picture. Without zIndex the band, which is drawn later, would cover
 * that third.
 */
const styles = StyleSheet.create({
  hero: {
    width: '100%',
    aspectRatio: 1.5,
    maxHeight: VVStyle.responsiveSize(340),
    overflow: 'hidden',
    // The sky of the picture.
    backgroundColor: '#FFE8EE',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: bandHeight,
    paddingHorizontal: VVStyle.responsiveSize(16),
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: Colors.White,
  },
  badge: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: bandHeight - badge / 3,
    width: badge,
    height: badge,
    borderRadius: badge / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    zIndex: 1,
  },
  slogan: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(20),
    lineHeight: VVStyle.responsiveSize(30),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
