import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';

type Props = { text: string; isSelected: boolean; onPress: () => void; testID?: string };

/** A row with a round bullet: one choice of several. */
export function RegistrationRadioOption({ text, isSelected, onPress, testID }: Props) {
  return (
    <VVButton
      onPress={onPress}
      style={styles.row}
      testID={testID}
      accessibilityRole="radio"
      aria-checked={isSelected}
    >
      <View style={[styles.bullet, isSelected && styles.selectedBullet]}>
        {isSelected && <View style={styles.dot} />}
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
  bullet: {
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1.5,
    borderColor: Colors.LightIconGrey,
    borderRadius: VVStyle.responsiveSize(10),
  },
  selectedBullet: {
    borderColor: Colors.BrandBackgroundColor,
  },
  dot: {
    width: VVStyle.responsiveSize(10),
    height: VVStyle.responsiveSize(10),
    borderRadius: VVStyle.responsiveSize(5),
    backgroundColor: Colors.BrandBackgroundColor,
  },
  text: {
    flex: 1,
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  selectedText: {
    color: Colors.BrandColor,
    ...VVStyle.fontWeights.fontMedium,
  },
});
