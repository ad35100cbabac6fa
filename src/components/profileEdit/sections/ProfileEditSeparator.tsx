/*
 * Draws a plain grey bar over the full width of its parent, with neither props nor state.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Stands between two sections. */
export const ProfileEditSeparator = () => <View style={styles.bar} />;

const styles = StyleSheet.create({
  bar: { width: '100%', height: VVStyle.responsiveSize(8), backgroundColor: Colors.GreyFill },
});
