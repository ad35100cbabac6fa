import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** What the states of the super-like sheet share. */
export const superlikeStyles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(20),
  },
  /** As wide as the sheet. */
  band: {
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(16),
    backgroundColor: Colors.White,
  },
  title: {
    ...textStyles.title,
    textAlign: 'center',
    color: Colors.White,
  },
  text: { ...textStyles.small, textAlign: 'center', color: Colors.White },
});
