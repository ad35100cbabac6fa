/*
 * Draws one wide button that opens the profile editor. PhotoOverActionButtons returns it instead
 * of its whole row when the profile is the viewer's own.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToProfileEdit } from '@/navigation/NavigationFunctions';

/** Leads from one's own profile to the place where it is written. */
export function EditProfileButton() {
  // The arrow function keeps the press event from being passed on as an argument.
  return (
    <VVButton
      testID="profile_edit_button"
      onPress={() => NavigateToProfileEdit()}
      style={styles.button}
    >
      <Text style={styles.text}>{Language('edit_profile')}</Text>
    </VVButton>
  );
}

/**
 * The white has to come after the spread label style to override any colour in it.
 */
const styles = StyleSheet.create({
  button: {
    height: VVStyle.responsiveSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.BrandPink,
  },
  text: { ...textStyles.label, color: Colors.White },
});
