/*
 * Draws a checkbox that stays ticked beside the consent sentence. A press changes no state: it
 * opens an alert with one button to stay and one that leads to the page for leaving.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CheckIcon } from '@/components/entry/look/entryIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToAccountDeactivateOrDelete } from '@/navigation/NavigationFunctions';
import { showAlert } from '@/platform/screen/dialogs';

/**
 * The first button has no handler, so choosing it runs nothing here and the member stays a member.
 */
const warn = () =>
  showAlert({
    title: Language('payment_warning'),
    message: Language('account_pak_kvkk_revert_warniing'),
    buttons: [
      { text: Language('acc_quit'), style: 'cancel' },
      {
        text: Language('acc_membership_cancel'),
        // Nothing is withdrawn at this point; the press only opens the page where the member can
        // leave.
        onPress: () => NavigateToAccountDeactivateOrDelete(),
      },
    ],
  });

/** The consent without which there is no membership: always ticked, and withdrawn only by leaving. */
export function StandingConsent() {
  // The sentence comes in three parts so that the middle one can be bold. They are put together
  // without a separator, so the spaces between them have to be in the texts themselves.
  const words = [
    Language('landing_kvkk_text_1'),
    Language('landing_kvkk_text_2'),
    Language('landing_kvkk_text_3'),
  ];
  // aria-checked without a value means true in JSX. The box contains only an icon, so it carries
  // the whole sentence as its label.
  return (
    <View style={styles.row}>
      <VVButton
        testID="account_consent_box"
        accessibilityRole="checkbox"
        accessibilityLabel={words.join('')}
        aria-checked
        onPress={warn}
        style={styles.box}
      >
        <CheckIcon size={VVStyle.responsiveSize(20)} />
      </VVButton>
      <Text style={styles.sentence}>
        {words[0]}
        <Text style={styles.bold}>{words[1]}</Text>
        {words[2]}
      </Text>
    </View>
  );
}

/**
 * The sentence takes the width that the box leaves over and wraps there, instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(12) },
  box: {
    width: VVStyle.responsiveSize(30),
    height: VVStyle.responsiveSize(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.BrandColor,
  },
  sentence: { ...textStyles.note, flex: 1, color: Colors.VVText2 },
  bold: { ...VVStyle.fontWeights.fontSemiBold, color: Colors.VVText1 },
});
