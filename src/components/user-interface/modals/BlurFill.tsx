import { type BlurTint, BlurView, type BlurViewProps } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { blurIntensity } from './blurIntensity';

type Props = Omit<BlurViewProps, 'tint' | 'intensity' | 'style'> & {
  tint: BlurTint;
  radius: number;
};

/**
 * Blurs the whole surface that it is put into. A browser's blur leaves what lies at its own edges
 * readable, so those are outside: the surface has to cut them off.
 */
export function BlurFill({ tint, radius, ...rest }: Props) {
  return <BlurView {...rest} tint={tint} intensity={blurIntensity(radius)} style={styles.beyond} />;
}

const styles = StyleSheet.create({
  beyond: {
    position: 'absolute',
    top: -40,
    right: -40,
    bottom: -40,
    left: -40,
  },
});
