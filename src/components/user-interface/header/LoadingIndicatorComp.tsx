/*
 * Centres a spinner in a box of fixed height, 100 responsive units for the large size and 50 for
 * the small one, so the space taken doesn't depend on how big the spinner itself is.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '../Colors';
import { VVStyle } from '../VVStyle';

type Props = { size?: 'large' | 'small'; color?: string };

/** A spinner in the middle of a full-width box. */
export function LoadingIndicatorComp({ size = 'large', color = Colors.VVText3 }: Props) {
  return (
    <View
      {...{ test: 'loading-indicator' }}
      style={[styles.box, size === 'large' ? styles.large : styles.small]}
    >
      <ActivityIndicator size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  large: { height: VVStyle.responsiveSize(100) },
  small: { height: VVStyle.responsiveSize(50) },
});
