import type { TextStyle } from 'react-native';
import { Colors } from '../Colors';
import { VVStyle } from '../VVStyle';

/** A white field with a line around it, in which one line is written. */
export const fieldStyle: TextStyle = {
  width: '100%',
  height: VVStyle.responsiveSize(50),
  paddingHorizontal: VVStyle.responsiveSize(16),
  borderWidth: 1,
  borderColor: Colors.BorderBlackColor,
  borderRadius: VVStyle.responsiveSize(12),
  backgroundColor: Colors.White,
  // Smaller, and phones' browsers would zoom into the page.
  fontSize: VVStyle.responsiveSize(16),
  color: Colors.VVText1,
  ...VVStyle.fontWeights.fontRegular,
};
