/*
 * Shows a new member a closing page of the registration: a welcome mark, a heading and a short
 * text, with logging out as its only action. The device's back control and the button at the foot
 * both lead to LogoutPopup, so neither takes the member back into the steps before. It takes no
 * props and keeps no state, and what it shows is fixed apart from the localized button title.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LogoutPopup } from '@/components/account/LogoutPopup';
import { EntryButton } from '@/components/entry/look/EntryButton';
import { EntryScreen } from '@/components/entry/look/EntryScreen';
import { entryLook } from '@/components/entry/look/entryLook';
import { NewIconAppLogo } from '@/components/icons/appLogo';
import { BRAND_MARK } from '@/components/icons/brandMark';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { onSystemBack } from '@/platform/screen/systemBack';
import { Circle, Path, Svg } from '@/platform/svg';

/** Stands in for the steps of the registration that are still being built. */
export function NextStepComp() {
  // The arrow function returns what onSystemBack returns, so React gets it as the effect's
  // cleanup; with braces and no return it would be lost. The empty list registers the handler once
  // per mount, which is enough because it reads nothing from a render.
  useEffect(
    () =>
      onSystemBack(() => {
        LogoutPopup();
        return true;
      }),
    [],
  );

  // The drawing is hidden from screen readers, since the heading and the text below it carry the
  // message.
  return (
    <EntryScreen
      header={
        <View style={styles.header}>
          <NewIconAppLogo size={19} />
        </View>
      }
    >
      <View style={styles.column}>
        <Svg width={120} height={120} viewBox="0 0 120 120" aria-hidden>
          <Circle cx="60" cy="60" r="60" fill={Colors.BrandLightBackgroundColor} />
          <Path d={BRAND_MARK} fill={Colors.BrandColor} transform="translate(28 27) scale(0.64)" />
        </Svg>
        <Text accessibilityRole="header" style={styles.title}>
          Aramıza hoş geldiniz!
        </Text>
        <Text style={styles.text}>
          Üyeliğiniz açıldı. Sizi tanıyacağımız sorular çok yakında burada olacak.
        </Text>
      </View>
      <View style={styles.foot}>
        <EntryButton
          testID="registration_logout_button"
          title={Language('ui_logout')}
          onPress={LogoutPopup}
        />
      </View>
    </EntryScreen>
  );
}

/**
 * The shared entryLook.column is spread first, so the keys written after it win. flexGrow lets the
 * column take the free height, which centres its content and pushes the foot down.
 */
const styles = StyleSheet.create({
  header: {
    height: VVStyle.responsiveSize(51),
    alignItems: 'center',
    justifyContent: 'center',
  },
  column: {
    ...entryLook.column,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: VVStyle.responsiveSize(24),
    gap: VVStyle.responsiveSize(16),
  },
  title: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(22),
    lineHeight: VVStyle.responsiveSize(32),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  text: { ...entryLook.text, textAlign: 'center', maxWidth: VVStyle.responsiveSize(300) },
  foot: { ...entryLook.column, padding: VVStyle.responsiveSize(24) },
});
