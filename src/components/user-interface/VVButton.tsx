import type { ComponentProps } from 'react';
import { type Insets, StyleSheet, TouchableOpacity } from 'react-native';
import { spacePress } from './spacePress';
import { TouchMarginArea } from './TouchMarginArea';
import { touchMargin } from './touchMargin';

type Props = Omit<ComponentProps<typeof TouchableOpacity>, 'hitSlop' | 'onPress'> & {
  hitSlop?: Insets;
  /** Gets no event, so that a function with parameters of its own can be given as it is. */
  onPress?: () => void;
};

const missingAction = () => console.log('missing action');

/**
 * The touch area of everything that can be pressed: dims while a finger is down. A drawing smaller
 * than a fingertip takes touches around it too; `hitSlop={{}}` turns that off.
 */
export function VVButton({ onPress = missingAction, hitSlop, children, ...rest }: Props) {
  const { width, height } = StyleSheet.flatten(rest.style) ?? {};
  const margin = hitSlop ?? touchMargin(width, height);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      delayPressIn={0}
      hitSlop={margin}
      onPress={() => onPress()}
      {...(!rest.disabled && spacePress(rest.role ?? rest.accessibilityRole, onPress))}
      {...rest}
    >
      {margin && <TouchMarginArea margin={margin} />}
      {children}
    </TouchableOpacity>
  );
}
