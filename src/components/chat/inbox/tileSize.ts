import type { ViewStyle } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The measures that all tiles of the strip of matches share. */
export const tileSize: ViewStyle = {
  width: VVStyle.responsiveSize(94),
  height: VVStyle.responsiveSize(134),
  borderRadius: VVStyle.responsiveSize(12),
  overflow: 'hidden',
};
