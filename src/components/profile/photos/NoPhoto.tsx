import { StyleSheet, View } from 'react-native';
import { RegisterIconAvatar } from '@/components/icons/RegisterIcons';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Stands quietly in the place of a member's photos when there are none. */
export function NoPhoto() {
  return (
    <View testID="profile_no_photo" style={styles.place}>
      <RegisterIconAvatar size={VVStyle.responsiveSize(96)} color="#D5D8E2" />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.GreyFill,
  },
});
