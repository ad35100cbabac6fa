import { StyleSheet } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** A header above photos that scroll where the sheet ends. */
export const sourceStyles = StyleSheet.create({
  source: { width: '100%', flexShrink: 1, gap: VVStyle.responsiveSize(12) },
});
