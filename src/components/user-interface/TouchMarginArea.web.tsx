import { View } from 'react-native';
import type * as phone from './TouchMarginArea';

/** A browser takes no touches beside an element, so a clear area under the drawing takes them. */
export const TouchMarginArea: typeof phone.TouchMarginArea = ({ margin }) => (
  <View
    style={{
      position: 'absolute',
      left: -(margin.left ?? 0),
      right: -(margin.right ?? 0),
      top: -(margin.top ?? 0),
      bottom: -(margin.bottom ?? 0),
    }}
  />
);
