import { StyleSheet, Text, View } from 'react-native';
import { IconCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  /** One answer of several, or one among others. */
  role: 'radio' | 'checkbox';
  text: string;
  isSelected: boolean;
  onPress: () => void;
  testID?: string;
};

/** An answer to choose, as a bar with its mark. */
export function AnswerBar({ role, text, isSelected, onPress, testID }: Props) {
  return (
    <VVButton
      testID={testID}
      accessibilityRole={role}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.bar, isSelected && styles.selectedBar]}
    >
      <View style={[styles.mark, styles[role], isSelected && styles.selectedMark]}>
        {isSelected && role === 'checkbox' && <IconCheck size={VVStyle.responsiveSize(14)} />}
        {isSelected && role === 'radio' && <View style={styles.dot} />}
      </View>
      <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
    </VVButton>
  );
}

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
  selectedBar: { borderColor: Colors.BrandPink },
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
  selectedMark: { borderColor: Colors.BrandPink, backgroundColor: Colors.BrandPink },
  dot: {
    width: VVStyle.responsiveSize(8),
    height: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(4),
    backgroundColor: Colors.White,
  },
  text: { ...textStyles.small, flex: 1 },
  selectedText: { color: Colors.BrandPink, ...VVStyle.fontWeights.fontMedium },
});
