import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Circle, Svg } from '@/platform/svg';

type Props = {
  /** The colour of the disc. */
  ground?: string;
  children: ReactNode;
};

/** A picture above a title: 132 by 112 units, its things before a light disc. */
export const SmallPicture = ({ ground = Colors.BrandLightBackgroundColor, children }: Props) => (
  <Svg
    width={132}
    height={112}
    viewBox="0 0 132 112"
    fill="none"
    style={styles.picture}
    aria-hidden
  >
    <Circle cx="66" cy="56" r="54" fill={ground} />
    {children}
  </Svg>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
});
