/*
 * Draws the landing page: a floating header with the way to the login, the hero, the sign-up form
 * and, below it, the presentation with the contacts. What is typed or chosen lives in state here
 * and is passed on to the registration page, to Facebook or to Apple. These ways to join share one
 * busy state through whenFree. Sign-up and Facebook ask for the consent by kvkkCheck, while the
 * Apple button is handed the state of the box. The first frame holds only header and hero, and the
 * rest follows.
 */
import { memo, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { NewIconAppLogo } from '@/components/icons/appLogo';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { Operator } from '@/localization/operator';
import { NavigateToLogin, NavigateToRegistrationStarter } from '@/navigation/NavigationFunctions';
import { AppVersion } from '../look/AppVersion';
import { EntryButton } from '../look/EntryButton';
import { EntryField } from '../look/EntryField';
import { EntryScreen } from '../look/EntryScreen';
import { FacebookLogo } from '../look/entryIcons';
import { entryLook } from '../look/entryLook';
import { OrDivider } from '../look/OrDivider';
import { useFirstFrame } from '../look/useFirstFrame';
import { AppleAuthButton } from '../waysIn/AppleAuthButton';
import { hasAppleSignIn } from '../waysIn/appleEntry';
import { enterWithFacebook } from '../waysIn/facebookEntry';
import { useBusy } from '../waysIn/useBusy';
import { ConsentRow } from './ConsentRow';
import { ContactBlock } from './ContactBlock';
import { GenderRow } from './GenderRow';
import { LandingHero } from './LandingHero';
import { PitchBlock } from './PitchBlock';

// Neither is drawn anew for each letter that is typed.
const hero = <LandingHero />;
/**
 * It takes no props, so memo finds no change when the page renders again and skips it. State of
 * the page therefore cannot reach these blocks, and the year in the footer is not worked out anew
 * with each keystroke.
 */
const Presentation = memo(() => (
  <>
    <PitchBlock />
    <ContactBlock />
    <Text style={styles.footer}>
      {`© ${Operator.firstYear}–${new Date().getFullYear()} ${Operator.serviceName}`}
    </Text>
  </>
));

/** Where somebody who is new decides to join. */
export function LandingComp() {
  // One value answers both gender questions. The second row shows its opposite and negates what it
  // reports: choosing female there calls onChange(false), which sets iAmMale to true. The two rows
  // can thus never show the same gender, and a change in one turns the other round.
  const [iAmMale, changeMyGender] = useState(true);
  const [mailAddress, changeMailAddress] = useState('');
  const [kvkkCheckBox, setKvkkCheckBox] = useState(false);
  // Shared by the buttons of the form, so a way in that is running holds for the others, too.
  const { isBusy, caller, whenFree } = useBusy();
  const isFirstFrame = useFirstFrame();
  // Facebook and Apple get the member's own gender as this number, 0 for a man and 1 for a woman;
  // the registration page gets a word instead.
  const gender = iAmMale ? 0 : 1;

  // Tells whether the box is ticked and, if it is not, raises the error text as well. Because of
  // that second effect it belongs in the answer to a press and not in rendering.
  const kvkkCheck = () => {
    if (!kvkkCheckBox) {
      GenerateQuillhavenErrorFromClientFunctions(Language('landing_kvkk_error_text'));
    }
    return kvkkCheckBox;
  };
  // Only the consent is checked here. The address goes on as typed, even when it is empty,
  // together with the member's own gender; the gender looked for is not passed, as it follows from
  // that.
  const signUp = () => {
    Keyboard.dismiss();
    if (kvkkCheck()) {
      NavigateToRegistrationStarter(
        iAmMale ? 'man' : 'woman',
        mailAddress,
        'standard_registratgion',
      );
    }
  };
  // Without consent the && stops before Facebook is reached, and kvkkCheck has already raised the
  // error.
  const handleFacebookLogin = () =>
    kvkkCheck() && enterWithFacebook({ from: 'landing', gender, caller });

  // The form and the presentation wait for the end of the first frame, so the header and the hero
  // can appear without waiting for them. The state above is not touched by this, since it lives in
  // the page and not in the form. Sign-up only navigates and needs no caller, whereas Facebook and
  // Apple are given the means to set the busy state.
  return (
    <EntryScreen
      hasFloatingHeader
      header={
        <View style={styles.bar}>
          <NewIconAppLogo size={19} />
          <VVButton
            testID="landing_navigate_to_login"
            onPress={NavigateToLogin}
            style={styles.logIn}
          >
            <Text style={styles.logInTitle}>{Language('login_member_login_2').trim()}</Text>
          </VVButton>
        </View>
      }
    >
      {hero}
      {!isFirstFrame && (
        <>
          <View style={styles.form}>
            <EntryField
              testID="landing_mail_address_input"
              placeholder={Language('email_or_phone_number')}
              value={mailAddress}
              onChangeText={changeMailAddress}
              keyboardType="email-address"
              autoComplete="email"
              textContentType="emailAddress"
              returnKeyType="done"
              style={styles.field}
            />
            <GenderRow
              testID="landing_my_gender"
              label={Language('landing_mobile_page_gender')}
              isMale={iAmMale}
              onChange={changeMyGender}
            />
            <GenderRow
              testID="landing_looking_for_gender"
              label={Language('landing_mobile_page_looking_for')}
              isMale={!iAmMale}
              onChange={(isMale) => changeMyGender(!isMale)}
            />
            <ConsentRow isChecked={kvkkCheckBox} onChange={setKvkkCheckBox} />
            <EntryButton
              testID="landing_signup_button"
              title={Language('landing_mobile_page_signup')}
              color={entryLook.green}
              isBusy={isBusy}
              onPress={() => whenFree(signUp)}
            />
            <OrDivider />
            <EntryButton
              testID="landing_facebook_signup_button"
              title={Language('login_page_face_login')}
              color={entryLook.facebookBlue}
              icon={<FacebookLogo size={24} />}
              isBusy={isBusy}
              onPress={() => whenFree(handleFacebookLogin)}
            />
            {hasAppleSignIn() && (
              <AppleAuthButton
                isAgreed={kvkkCheckBox}
                gender={gender}
                isBusy={isBusy}
                whenFree={whenFree}
                pendingFunction={caller.setBusy}
              />
            )}
            <AppVersion testID="landing_app_version_text" />
          </View>
          <Presentation />
        </>
      )}
    </EntryScreen>
  );
}

/**
 * The bar is a little transparent because the page can pass beneath the floating header. The login
 * button's radius of 17 is half its height of 34, which makes its ends round; change the two
 * together. In the footer the shared text style is spread first, so that the smaller size of 12
 * wins.
 */
const styles = StyleSheet.create({
  bar: {
    height: VVStyle.responsiveSize(50),
    paddingHorizontal: VVStyle.responsiveSize(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'rgba(255,255,255,0.96)',
  },
  logIn: {
    height: VVStyle.responsiveSize(34),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(17),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BrandBackgroundColor,
  },
  logInTitle: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.White,
    ...VVStyle.fontWeights.fontBold,
  },
  form: {
    ...entryLook.column,
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingTop: VVStyle.responsiveSize(12),
    paddingBottom: VVStyle.responsiveSize(32),
    gap: VVStyle.responsiveSize(12),
  },
  field: { textAlign: 'center' },
  footer: {
    ...entryLook.text,
    fontSize: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(20),
    textAlign: 'center',
  },
});
