/*
 * Draws a filled band 10 high with a margin of 30 above and below.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';

/** Stands between two settings. */
export const DevSelectorSeparator = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  band: { height: 10, marginVertical: 30, backgroundColor: Colors.GreyFill },
});
