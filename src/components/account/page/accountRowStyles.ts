import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** What the lines across the account's pages have in common. */
export const accountRowStyles = StyleSheet.create({
  row: {
    minHeight: VVStyle.responsiveSize(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(20),
    borderBottomWidth: 1,
    borderBottomColor: Colors.GreyFill,
  },
  icon: {
    width: VVStyle.responsiveSize(24),
    height: VVStyle.responsiveSize(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
