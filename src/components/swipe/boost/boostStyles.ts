import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** What the states of the boost sheet share. */
export const boostStyles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(20),
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingBottom: VVStyle.responsiveSize(24),
  },
  texts: { alignSelf: 'stretch', gap: VVStyle.responsiveSize(4) },
  title: { ...textStyles.title, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
  buttons: { alignSelf: 'stretch', gap: VVStyle.responsiveSize(8) },
  inventory: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: '#F7F5FF',
  },
  inventoryText: { ...textStyles.strong, flexShrink: 1 },
});
