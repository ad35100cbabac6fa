/*
 * Shows the app's version, taken from the device information in the store, as a small centred
 * line.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useStore } from '@/store/store';

export function AppVersion({ testID }: { testID: string }) {
  // getVersion is read as a value and not called, despite its name: a stored "1.2.3" is shown as
  // "v1.2.3".
  const version = useStore(({ persisted }) => persisted.deviceInfo.getVersion);
  return <Text testID={testID} style={styles.text}>{`v${version}`}</Text>;
}

const styles = StyleSheet.create({
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
});
