import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  size: number;
  testID: string;
  label: string;
  color?: string;
  /** For a button that stays pressed. */
  isPressed?: boolean;
  /** What it does is on its way. */
  isBusy?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** A round button on a photo. */
export function PhotoButton({
  size,
  testID,
  label,
  color = Colors.White,
  isPressed,
  isBusy,
  onPress,
  children,
}: Props) {
  const length = VVStyle.responsiveSize(size);
  return (
    <VVButton
      testID={testID}
      accessibilityLabel={label}
      accessibilityState={{ selected: isPressed }}
      // How browsers name the same; React Native's types don't know it.
      {...{ 'aria-pressed': isPressed }}
      aria-busy={isBusy}
      onPress={onPress}
      style={[
        styles.button,
        { width: length, height: length, borderRadius: length / 2, backgroundColor: color },
      ]}
    >
      {children}
    </VVButton>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    ...VVStyle.defaultSoftShadow,
  },
});
