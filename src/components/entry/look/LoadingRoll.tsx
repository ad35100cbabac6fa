/*
 * Draws a spinner on a white disc that floats over the page and lets touches through to what lies
 * beneath.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/**
 * Also the disc's distance from the bottom inset: with a side of 50 and an inset of 34 it sits 84
 * up.
 */
const side = VVStyle.responsiveSize(50);

/** Turns above the bottom edge while a login or sign-up is running. */
export const LoadingRoll = ({ bottom }: { bottom: number }) => (
  <View testID="entry_loading" style={[styles.disc, { bottom: bottom + side }]}>
    <ActivityIndicator size={26} color={Colors.BrandColor} />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: side,
    height: side,
    borderRadius: side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    pointerEvents: 'none',
    ...VVStyle.defaultSoftShadow,
  },
});
