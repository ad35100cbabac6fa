/*
 * Draws a pink plus in the middle of a small white circle with a pink edge. It is only a mark and
 * takes no press, so the button around it has to do that.
 */
import { StyleSheet, View } from 'react-native';
import { IconAdd } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** A plus in a ring: something is still missing here. */
export const RingedPlus = () => (
  <View style={styles.ring}>
    <IconAdd size={VVStyle.responsiveSize(14)} color={Colors.BrandPink} />
  </View>
);

/**
 * The radius is half the side, 10 of 20, which makes the square a circle; change them together.
 */
const styles = StyleSheet.create({
  ring: {
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.BrandPink,
    borderRadius: VVStyle.responsiveSize(10),
    backgroundColor: Colors.White,
  },
});
