/*
 * Draws a check box with its label as one button, so a tap on either toggles it. The tick is the
 * component's own state, and each toggle reports the new value to onChangeFunction.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconBasicCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  isItSelected?: boolean;
  onChangeFunction?: (isSelected: boolean) => void;
  /** Stands beside the box, and takes taps for it. */
  label: string;
};

export function SingleCheckBoxComponent({
  isItSelected = false,
  onChangeFunction = () => {},
  label,
}: Props) {
  // isItSelected is read at mounting only. A later change of the prop doesn't move the tick; a
  // parent that wants to set it has to mount the box anew.
  const [isSelected, setIsSelected] = useState(isItSelected);
  const toggle = () => {
    // Both calls use the value of this render, so the box and the caller agree: from false, both
    // get true.
    setIsSelected(!isSelected);
    onChangeFunction(!isSelected);
  };
  return (
    <VVButton
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={toggle}
      style={styles.row}
    >
      <View style={[styles.box, isSelected && styles.selected]}>
        {isSelected && <IconBasicCheck size={VVStyle.responsiveSize(24)} />}
      </View>
      <Text style={styles.label}>{label}</Text>
    </VVButton>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  box: {
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.VVText3,
    borderRadius: VVStyle.responsiveSize(8),
  },
  label: { ...textStyles.small, flex: 1 },
  selected: { borderColor: Colors.BrandColor, backgroundColor: Colors.BrandColor },
});
