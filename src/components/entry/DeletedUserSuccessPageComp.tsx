/*
 * Shows a centred message that the membership has been deleted, with one button that leads to the
 * landing page. It reads nothing from the store and holds no state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NewIconAppLogo } from '@/components/icons/appLogo';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { NavigateToLanding } from '@/navigation/NavigationFunctions';
import { EntryButton } from './look/EntryButton';
import { EntryScreen } from './look/EntryScreen';
import { entryLook } from './look/entryLook';

/** The last page of a membership. Its texts are the same in every language. */
export function DeletedUserSuccessPageComp() {
  // The header is null, so the button is the only way on that this page itself offers.
  return (
    <EntryScreen header={null}>
      <View style={styles.column}>
        <NewIconAppLogo size={30} />
        <Text accessibilityRole="header" style={styles.text}>
          Üyeliğiniz başarıyla silinmiştir.
        </Text>
        <EntryButton title="Devam" onPress={NavigateToLanding} />
      </View>
    </EntryScreen>
  );
}

/**
 * The shared column is spread first, so the values after it win where both set the same property.
 * With flexGrow the column fills the height it is given, and only then can justifyContent centre
 * the content vertically.
 */
const styles = StyleSheet.create({
  column: {
    ...entryLook.column,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: VVStyle.responsiveSize(24),
    gap: VVStyle.responsiveSize(32),
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(18),
    lineHeight: VVStyle.responsiveSize(28),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
});
