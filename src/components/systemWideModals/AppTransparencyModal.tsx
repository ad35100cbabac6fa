/*
 * Draws a card that explains the tracking question to come and offers one button to go on.
 * SystemWideModals opens it under the name 'AppTransparency' and gives the modal the same title
 * that heads the card. A press asks for the advertising ID; once that succeeds, the card closes
 * itself through the open function kept in the store.
 */
import { Appearance, StyleSheet, Text, View } from 'react-native';
import { NewIconAppLogo } from '@/components/icons/appLogo';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { LanguageWithParameters } from '@/localization/LanguageWithParameters';
import { GetAndSetAdvertisingID } from '@/member/advertisingId';
import { osVersion } from '@/platform/platform';
import { CloseSystemWideModal } from './ShowSystemWideModal';

const dark = 'rgb(34,34,34)';
const light = 'rgb(249,249,249)';
/**
 * Read once, when the module loads, so a later change of the colour scheme doesn't reach the card.
 * Only 'light' gives dark ink on light paper; every other answer, null included, gives light ink
 * on dark paper.
 */
const [ink, paper] = Appearance.getColorScheme() === 'light' ? [dark, light] : [light, dark];

/**
 * A function and not a constant, so that the text is looked up at each call instead of at load.
 */
export const explainerTitle = () => LanguageWithParameters('app_transparency_title', [osVersion()]);

/** Says why the phone is about to ask whether the app may track, and lets it ask. */
export function AppTransparencyModal() {
  const { run } = useOneRequest();
  // The promise given to `run` resolves after a refusal too, because the second argument of `then`
  // swallows it.
  const proceed = () =>
    run('ask', () =>
      // Without an answer the explainer stays, until it is closed by a tap beside it.
      GetAndSetAdvertisingID().then(CloseSystemWideModal, () => {}),
    );
  // With "box-none" the column itself takes no touches, only the card does; otherwise its padding
  // would catch the taps meant to land beside the card.
  return (
    <View pointerEvents="box-none" style={styles.column}>
      <View style={styles.card}>
        <NewIconAppLogo size={VVStyle.responsiveSize(28)} />
        <Text role="heading" style={styles.title}>
          {explainerTitle()}
        </Text>
        <Text style={styles.text}>{Language('app_transparency_description_1')}</Text>
        <Text style={styles.text}>{Language('app_transparency_description_2')}</Text>
        <VVButton testID="app_transparency_proceed" onPress={proceed} style={styles.button}>
          <Text style={styles.buttonText}>{Language('proceed_button')}</Text>
        </VVButton>
      </View>
    </View>
  );
}

/**
 * In a parent 400 wide the card measures 400 - 2 * 30 = 340; from 480 on it stays at 420.
 */
const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center', padding: VVStyle.responsiveSize(30) },
  card: {
    ...VVStyle.defaultSoftShadow,
    width: '100%',
    maxWidth: VVStyle.responsiveSize(420),
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(30),
    borderRadius: VVStyle.responsiveSize(10),
    backgroundColor: paper,
  },
  title: {
    ...textStyles.page,
    ...VVStyle.fontWeights.fontSemiBold,
    textAlign: 'center',
    color: ink,
  },
  text: { ...textStyles.small, textAlign: 'center', color: ink },
  button: {
    width: '100%',
    minHeight: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(10),
    backgroundColor: 'rgb(0,134,240)',
  },
  buttonText: { ...textStyles.label, color: '#FFFFFF' },
});
