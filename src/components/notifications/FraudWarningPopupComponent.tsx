/*
 * Shows a full page of advice with a greeting, a scrolling run of paragraphs and a button that
 * stays in view. There are two ways out, and both end in hideFunction: the button also reports to
 * the server, the cross in the header doesn't. The texts come from language keys, and the greeting
 * stands apart from the list because it takes the member's name as a parameter.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { IconClose } from '@/components/icons/Icons';
import { NewIconAppLogo } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton, iconButtonSize } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { LanguageWithParameters } from '@/localization/LanguageWithParameters';
import { GetUserName } from '@/store/session';
import { useSafeArea } from '@/store/useSafeArea';

/**
 * Shown in this order. A paragraph becomes a title when the isTitle key is present, whatever its
 * value, so plain ones must leave the key out instead of setting it to false.
 */
const paragraphs = [
  { key: 'fraud_warning_2' },
  { key: 'fraud_warning_3', isTitle: true },
  { key: 'fraud_warning_4' },
  { key: 'fraud_warning_5', isTitle: true },
  { key: 'fraud_warning_6' },
  { key: 'fraud_warning_7', isTitle: true },
  { key: 'fraud_warning_8' },
  { key: 'fraud_warning_9' },
  { key: 'fraud_warning_10' },
  { key: 'fraud_warning_11' },
] as const;

/**
 * Lets the page be rendered without a handler; the buttons then do nothing instead of calling
 * undefined.
 */
const nothing = () => {};

export function FraudWarningPopupComponent({ hideFunction = nothing }) {
  const { top, bottom } = useSafeArea();
  const acknowledge = () => {
    // The member is through, whether the server has noted it or not.
    api.log.post.FraudWarningLog().catch(() => {});
    // Runs without waiting for the request above, so a slow connection doesn't hold the member on
    // the page.
    hideFunction();
  };
  // Header and footer take the safe area's insets as padding, which keeps the logo and the button
  // clear of the screen's edges while the white ground still reaches them.
  return (
    <View testID="fraud_warning" style={styles.page}>
      <View style={[styles.header, { paddingTop: top }]}>
        <View style={styles.corner} />
        <NewIconAppLogo size={VVStyle.responsiveSize(24)} />
        <IconButton
          testID="fraud_warning_close"
          label={Language('ui_close')}
          onPress={hideFunction}
        >
          <IconClose size={VVStyle.responsiveSize(30)} color={Colors.VVText4} />
        </IconButton>
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.texts}>
        <Text role="heading" style={styles.greeting}>
          {LanguageWithParameters('fraud_warning_1', [GetUserName()])}
        </Text>
        {paragraphs.map(({ key, ...paragraph }) => (
          <Text key={key} style={'isTitle' in paragraph ? styles.title : styles.text}>
            {Language(key)}
          </Text>
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + VVStyle.responsiveSize(16) }]}>
        <VVGenericButton
          testID="fraud_warning_acknowledge"
          title={Language('ui_social_popup_13')}
          style={EVVGenericButtonStyle.primary}
          onPress={acknowledge}
        />
      </View>
    </View>
  );
}

const space = VVStyle.responsiveSize(16);

/**
 * The empty corner is as wide as the close button opposite, so the even spacing of the header puts
 * the logo in the exact middle.
 */
const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', backgroundColor: Colors.White },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: VVStyle.responsiveSize(6),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  corner: { width: iconButtonSize },
  scroll: { flex: 1 },
  texts: { gap: VVStyle.responsiveSize(12), padding: space },
  greeting: textStyles.title,
  title: { ...textStyles.label, marginTop: VVStyle.responsiveSize(4) },
  text: { ...textStyles.small, color: Colors.VVText2 },
  footer: { paddingHorizontal: space, paddingTop: VVStyle.responsiveSize(8) },
});
