import { View } from 'react-native';
import type * as phone from './KeyboardArea';

/** Browsers keep the field in sight by themselves. */
export const KeyboardArea: typeof phone.KeyboardArea = ({ style, children }) => (
  <View style={style}>{children}</View>
);
