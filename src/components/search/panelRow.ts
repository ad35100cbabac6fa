import type { ViewStyle } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** A line of the filter panels. */
export const panelRow: ViewStyle = {
  minHeight: VVStyle.responsiveSize(52),
  flexDirection: 'row',
  alignItems: 'center',
  gap: VVStyle.responsiveSize(16),
  borderBottomWidth: 1,
  borderBottomColor: Colors.VVStroke1,
};
