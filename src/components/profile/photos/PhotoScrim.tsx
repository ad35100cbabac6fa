import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Darkens the end of a photo, so that the white things on it can be seen on every photo. */
export const PhotoScrim = () => (
  <LinearGradient
    colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.5)']}
    pointerEvents="none"
    style={styles.scrim}
  />
);

const styles = StyleSheet.create({
  scrim: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: VVStyle.responsiveSize(220),
  },
});
