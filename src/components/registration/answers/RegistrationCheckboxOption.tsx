import { StyleSheet, Text, View } from 'react-native';
import { IconBasicCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

export type CheckboxOptionProps = {
  testID?: string;
  onPress: () => void;
  isSelected: boolean;
  text?: string;
};

/** A row with a box to tick: one of several answers. */
export function RegistrationCheckboxOption({
  testID,
  onPress,
  isSelected,
  text = '',
}: CheckboxOptionProps) {
  return (
    <VVButton
      testID={testID}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.box, isSelected && styles.selectedBox]}>
        {isSelected && (
          <IconBasicCheck size={VVStyle.responsiveSize(20)} color={Colors.BrandPink} />
        )}
      </View>
      <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
    </VVButton>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(10),
    borderWidth: 1,
    borderColor: '#EBECF0',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  box: {
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.LightIconGrey,
    borderRadius: VVStyle.responsiveSize(4),
  },
  selectedBox: { borderColor: Colors.BrandPink },
  text: { ...textStyles.small, flex: 1 },
  selectedText: { color: Colors.BrandColor, ...VVStyle.fontWeights.fontMedium },
});
