import { LinearGradient } from 'expo-linear-gradient';
import { cloneElement, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { IconProps } from '@/components/icons/drawing';
import { Colors } from '@/components/user-interface/Colors';

type Props = {
  size: number;
  /** The white ring around the fill. */
  ring: number;
  /** One fills it evenly, more run from top to bottom. */
  colors: readonly string[];
  icon?: ReactElement | null;
  iconSize: number;
};

/** The round mark of a quoted item: its drawing on its colours. */
export function QuoteDisc({ size, ring, colors, icon, iconSize }: Props) {
  const [first = Colors.White, second = first, ...more] = colors;
  return (
    <LinearGradient
      colors={[first, second, ...more]}
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2, borderWidth: ring },
      ]}
    >
      {icon && cloneElement(icon as ReactElement<IconProps>, { size: iconSize })}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderColor: Colors.White,
  },
});
