import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The thin bar between two sections of a profile. */
export function ProfileSpacer() {
  return <View style={styles.bar} />;
}

const styles = StyleSheet.create({
  bar: {
    height: VVStyle.responsiveSize(3),
    marginTop: VVStyle.responsiveSize(20),
    backgroundColor: '#F7F8FA',
  },
});
