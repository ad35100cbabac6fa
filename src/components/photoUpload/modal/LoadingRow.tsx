/*
 * Shows a spinner beside the loading text, centred in one row, for sources that are still waiting
 * for an answer.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

export function LoadingRow() {
  return (
    <View testID="photo_upload_loading" style={styles.row}>
      <ActivityIndicator color={Colors.BrandColor} />
      <Text style={styles.text}>{Language('ui_loading')}</Text>
    </View>
  );
}

/**
 * Standing below the component is fine, as it is read on rendering, after the module has loaded.
 * The minimum height lets the row grow with larger text.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: VVStyle.responsiveSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  text: { ...textStyles.small, color: Colors.VVText2 },
});
