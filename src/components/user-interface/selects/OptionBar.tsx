/*
 * Draws a pressable bar with a small mark followed by the option's text, as a radio button or a
 * checkbox. It holds no state: isSelected comes from the owner, and onPress only tells him of the
 * press. The look of the selected state and the content of the mark come in as props, while the
 * layout stays here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors } from '../Colors';
import { textStyles } from '../textStyles';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';

export type OptionBarProps = {
  text: string;
  isSelected: boolean;
  onPress: () => void;
  testID?: string;
};
/**
 * The role serves twice, as the accessibility role and as a key into styles, so a further role
 * needs a style of the same name.
 */
type Props = OptionBarProps & {
  /** One option of several, or one among others. */
  role: 'radio' | 'checkbox';
  /** How the parts look while the option is selected. */
  selected: { bar?: ViewStyle; mark: ViewStyle; text: TextStyle };
  /** What the mark holds then. */
  children: ReactNode;
};

/** A bar with a mark and an option's text. */
export function OptionBar({ role, text, isSelected, onPress, testID, selected, children }: Props) {
  // The selected styles stand after the base ones and so win over them; false and undefined
  // entries are ignored.
  return (
    <VVButton
      testID={testID}
      accessibilityRole={role}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.bar, isSelected && selected.bar]}
    >
      <View style={[styles.mark, styles[role], isSelected && selected.mark]}>
        {isSelected && children}
      </View>
      <Text style={[styles.text, isSelected && [selected.text, styles.selectedText]]}>{text}</Text>
    </VVButton>
  );
}

/**
 * A radius of 10 on a mark of 20 makes the radio round, while 4 only softens the checkbox's
 * corners. minHeight lets the bar grow when a text wraps.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    minHeight: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(10),
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  mark: {
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.LightIconGrey,
  },
  radio: { borderRadius: VVStyle.responsiveSize(10) },
  checkbox: { borderRadius: VVStyle.responsiveSize(4) },
  text: { ...textStyles.small, flex: 1 },
  selectedText: { ...VVStyle.fontWeights.fontMedium },
});
