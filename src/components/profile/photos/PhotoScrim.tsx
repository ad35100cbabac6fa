import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  /** A name stands on the photo, above the buttons: the shade reaches up to it. */
  hasName?: boolean;
};

const shade = (darkness: number) => `rgba(0,0,0,${darkness})`;

/** Darkens the end of a photo, so that the white things on it can be seen on every photo. */
export const PhotoScrim = ({ hasName = false }: Props) =>
  hasName ? (
    <LinearGradient
      // Begins softly: on a light photo no edge is seen.
      colors={[shade(0), shade(0.05), shade(0.18), shade(0.42), shade(0.55)]}
      locations={[0, 0.12, 0.26, 0.48, 1]}
      pointerEvents="none"
      style={[styles.scrim, styles.high]}
    />
  ) : (
    <LinearGradient colors={[shade(0), shade(0.5)]} pointerEvents="none" style={styles.scrim} />
  );

const styles = StyleSheet.create({
  scrim: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: VVStyle.responsiveSize(220),
  },
  high: { height: VVStyle.responsiveSize(340) },
});
