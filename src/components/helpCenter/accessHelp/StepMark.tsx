/*
 * Draws a ringed circle, centred across its parent, around the number it is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The circle at which a step begins. */
export const StepMark = ({ number }: { number?: number }) => (
  <View style={styles.circle}>
    <Text style={styles.number}>{number}</Text>
  </View>
);

/**
 * Width, height and radius all come from this value. The radius has to stay at half of it, or the
 * ring becomes a rounded square.
 */
const size = VVStyle.responsiveSize(36);

const styles = StyleSheet.create({
  circle: {
    alignSelf: 'center',
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: VVStyle.responsiveSize(16),
    borderWidth: 2,
    borderColor: Colors.BrandColor,
    borderRadius: size / 2,
  },
  number: { ...textStyles.heading, color: Colors.BrandColor },
});
