import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { VVButton } from './VVButton';
import { VVStyle } from './VVStyle';

type Props = Omit<ComponentProps<typeof VVButton>, 'accessibilityLabel'> & {
  /** What it does, for those who can't see the icon. */
  label: string;
};

/** The width of the button, for what stands opposite it. */
export const iconButtonSize = VVStyle.responsiveSize(44);

/** An icon that acts, with room for a fingertip. */
export const IconButton = ({ label, style, ...rest }: Props) => (
  <VVButton {...rest} accessibilityLabel={label} style={[styles.button, style]} />
);

const styles = StyleSheet.create({
  button: {
    width: iconButtonSize,
    height: iconButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
