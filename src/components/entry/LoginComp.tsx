/*
 * Lets a member log in with a mail address or phone number and a password, through Facebook or,
 * where it is offered, through Apple. The typed values live in local state until the login button
 * hands them to startLogin. All three ways share one busy state: their presses go through
 * whenFree, and each gets the caller, or its setBusy, to report back with. While that state is
 * set, the buttons are told so and the foot of the page makes room for the loading animation.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { NewIconAppLogo } from '@/components/icons/appLogo';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToForgotPassword, NavigateToLanding } from '@/navigation/NavigationFunctions';
import { AppVersion } from './look/AppVersion';
import { EntryButton } from './look/EntryButton';
import { EntryField } from './look/EntryField';
import { EntryHeader } from './look/EntryHeader';
import { EntryScreen } from './look/EntryScreen';
import { FacebookLogo } from './look/entryIcons';
import { entryLook } from './look/entryLook';
import { OrDivider } from './look/OrDivider';
import { TextLink } from './look/TextLink';
import { PasswordField } from './password/PasswordField';
import { AppleAuthButton } from './waysIn/AppleAuthButton';
import { hasAppleSignIn } from './waysIn/appleEntry';
import { enterWithFacebook } from './waysIn/facebookEntry';
import { startLogin } from './waysIn/startLogin';
import { useBusy } from './waysIn/useBusy';

/** Where a member comes back in. */
export function LoginComp() {
  // Both values are held here and not in the fields, so that loginHandler can send them together.
  // They go to startLogin as typed; nothing is trimmed or checked on this page.
  const [mailAddress, setMailAddress] = useState('');
  const [password, setPassword] = useState('');
  // Lets the mail field pass the focus on when its return key is pressed.
  const passwordField = useRef<TextInput>(null);
  // isBusy changes the look, whenFree wraps what a press does, and caller goes along with the
  // login that is started.
  const { isBusy, caller, whenFree } = useBusy();

  // Reads the state of the current render, so it sends what the fields show when the button is
  // pressed.
  const loginHandler = () => {
    Keyboard.dismiss();
    startLogin({ email: mailAddress, password }, caller);
  };

  // With submitBehavior "submit" the mail field does not blur on return, so the keyboard stays
  // open while the focus moves to the password. The password field is given no submit handler
  // here; the login starts from the button. Apple's button gets isAgreed outright, because this
  // page has no consent box whose state it could pass, unlike the landing page.
  return (
    <EntryScreen
      isBusy={isBusy}
      header={
        <EntryHeader
          title={Language('login_member_login_2').trim()}
          onClose={NavigateToLanding}
          closeTestID="login_close_button"
        />
      }
    >
      <View style={styles.column}>
        <View style={styles.logo}>
          <NewIconAppLogo size={30} />
        </View>
        <View style={styles.group}>
          <EntryField
            testID="login_mail_address_input"
            placeholder={Language('email_or_phone_number')}
            value={mailAddress}
            onChangeText={setMailAddress}
            keyboardType="email-address"
            autoComplete="username"
            textContentType="username"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordField.current?.focus()}
          />
          <PasswordField
            ref={passwordField}
            testID="login_password_input"
            toggleTestID="login_password_show_hide_button"
            placeholder={Language('login_password')}
            value={password}
            onChangeText={setPassword}
            autoComplete="current-password"
            textContentType="password"
            returnKeyType="done"
          />
          <EntryButton
            testID="login_login_button"
            title={Language('mobile_reg_signup')}
            color={Colors.BrandBackgroundColor}
            isBusy={isBusy}
            onPress={() => whenFree(loginHandler)}
          />
          <TextLink
            testID="login_forgot_password_button"
            title={Language('login_forgot_password_2')}
            onPress={NavigateToForgotPassword}
          />
        </View>
        <OrDivider />
        <View style={styles.group}>
          <EntryButton
            testID="login_login_with_facebook_button"
            title={Language('login_page_face_login')}
            color={entryLook.facebookBlue}
            icon={<FacebookLogo size={24} />}
            isBusy={isBusy}
            onPress={() => whenFree(() => enterWithFacebook({ from: 'login', gender: 1, caller }))}
          />
          {hasAppleSignIn() && (
            <AppleAuthButton
              isLogin
              isAgreed
              isBusy={isBusy}
              whenFree={whenFree}
              pendingFunction={caller.setBusy}
            />
          )}
        </View>
        <View style={[styles.foot, isBusy && styles.covered]}>
          <TextLink
            testID="login_navigate_to_signup_button"
            title={Language('landing_mobile_page_signup')}
            onPress={NavigateToLanding}
            isStrong
          />
          <AppVersion testID="login_app_version_text" />
        </View>
      </View>
    </EntryScreen>
  );
}

/**
 * The column fills the page and the foot takes the height that is left, so its link and version
 * stand at the bottom. When covered, the foot turns invisible but keeps its space, so nothing
 * above it moves as a login starts. It needs pointerEvents 'none' as well, since a view with
 * opacity 0 could still take presses on the web.
 */
const styles = StyleSheet.create({
  column: {
    ...entryLook.column,
    flexGrow: 1,
    padding: VVStyle.responsiveSize(24),
    gap: VVStyle.responsiveSize(16),
  },
  logo: {
    height: VVStyle.responsiveSize(80),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: VVStyle.responsiveSize(16),
  },
  group: { gap: VVStyle.responsiveSize(12) },
  foot: { flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center' },
  // The loading animation turns in its place.
  covered: { opacity: 0, pointerEvents: 'none' },
});
