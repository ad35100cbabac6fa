import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconBasicCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  isItSelected?: boolean;
  onChangeFunction?: (isSelected: boolean) => void;
  accessibilityLabel: string;
};

export function SingleCheckBoxComponent({
  isItSelected = false,
  onChangeFunction = () => {},
  accessibilityLabel,
}: Props) {
  const [isSelected, setIsSelected] = useState(isItSelected);
  const toggle = () => {
    setIsSelected(!isSelected);
    onChangeFunction(!isSelected);
  };
  return (
    <VVButton
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={accessibilityLabel}
      onPress={toggle}
    >
      <View style={[styles.box, isSelected && styles.selected]}>
        {isSelected && <IconBasicCheck size={VVStyle.responsiveSize(24)} />}
      </View>
    </VVButton>
  );
}

const styles = StyleSheet.create({
  box: {
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.VVText3,
    borderRadius: VVStyle.responsiveSize(8),
  },
  selected: { borderColor: Colors.BrandColor, backgroundColor: Colors.BrandColor },
});
