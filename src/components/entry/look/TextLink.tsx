/*
 * Draws a text-only button in a quiet or a strong look.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  title: string;
  onPress: () => void;
  /**
   * Makes the text larger, heavier and differently coloured; the area around it keeps its padding
   * and minimum height.
   */
  isStrong?: boolean;
  testID?: string;
};

/** A way to another page that stands back behind the buttons. */
export function TextLink({ title, onPress, isStrong = false, testID }: Props) {
  return (
    <VVButton onPress={onPress} testID={testID} style={styles.area}>
      <Text style={[styles.title, isStrong && styles.strong]}>{title}</Text>
    </VVButton>
  );
}

/**
 * The minimum height of 44 gives a finger more room than the 21 high line of text would. strong is
 * applied after title and replaces its size, line height, colour and weight, while the centring
 * stays.
 */
const styles = StyleSheet.create({
  area: {
    minHeight: VVStyle.responsiveSize(44),
    paddingHorizontal: VVStyle.responsiveSize(12),
    justifyContent: 'center',
  },
  title: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(21),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontMedium,
  },
  strong: {
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
