import type { ViewStyle } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The white cards that the service's own profile is made of. */
export const contactCard: ViewStyle = {
  marginTop: VVStyle.responsiveSize(12),
  marginHorizontal: VVStyle.responsiveSize(16),
  padding: VVStyle.responsiveSize(12),
  borderWidth: 1,
  borderColor: Colors.VVStroke1,
  borderRadius: VVStyle.responsiveSize(12),
  backgroundColor: Colors.White,
};
