/*
 * Joins the code from the route with an email and a new password and sends all three to the
 * server. Failures are reported inside `ApiChangeForgottenPassword`, so this page just stops and
 * keeps its fields. Success shows an alert and then leads to the login, provided this page is
 * still the current one. While a request runs, the screen and the button are both told that the
 * page is busy.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToLogin } from '@/navigation/NavigationFunctions';
import { router, useRoute } from '@/navigation/router';
import { showAlert } from '@/platform/screen/dialogs';
import { EntryButton } from '../look/EntryButton';
import { EntryField } from '../look/EntryField';
import { EntryHeader } from '../look/EntryHeader';
import { EntryScreen } from '../look/EntryScreen';
import { entryLook } from '../look/entryLook';
import { ApiChangeForgottenPassword } from './ApiChangeForgottenPassword';
import { LetterPicture } from './LetterPicture';
import { PasswordField } from './PasswordField';

/** Sets a new password with the code of the mailed link. */
export function ResetPasswordComp() {
  // Missing parameters or a missing code become an empty text; without the `??`, `String` would
  // turn them into the word 'undefined'.
  const code = String(useRoute<'ResetPassword'>().params?.code ?? '');
  const [email, setEmail] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const { running, run } = useOneRequest();
  const isBusy = running !== undefined;

  // The call in here either resolves after the change or throws, so the success alert is reached
  // only with a changed password. The route is checked after the request, since the member can
  // move on while it runs.
  const callService = () =>
    run('change', async () => {
      Keyboard.dismiss();
      try {
        await ApiChangeForgottenPassword(email, newPassword, code);
      } catch {
        // The member has been told; the fields keep their texts.
        return;
      }
      showAlert({
        title: Language('remove_from_match_success_title'),
        message: Language('password_updated'),
        buttons: [{ text: Language('ui_ok') }],
      });
      // Whoever has left the page meanwhile, and may be logged in by now, stays where they are.
      if (router.currentRoute() === 'ResetPassword') NavigateToLogin();
    });

  // The toggle appears with the first character of the password and goes when the field is
  // emptied. Neither field is given a submit handler here, so the button is what starts the
  // change.
  return (
    <EntryScreen
      isBusy={isBusy}
      header={
        <EntryHeader title={Language('settings_change_password')} onClose={NavigateToLogin} />
      }
    >
      <View style={styles.column}>
        <LetterPicture isSent={false} />
        <EntryField
          testID="reset_password_mail_input"
          placeholder={Language('forgot_password_placeholder_for')}
          value={email}
          onChangeText={setEmail}
          autoComplete="username"
          textContentType="username"
          returnKeyType="done"
        />
        <PasswordField
          testID="reset_password_new_input"
          toggleTestID="reset_password_show_hide_button"
          placeholder={Language('settings_new_password')}
          value={newPassword}
          onChangeText={setNewPassword}
          hasToggle={newPassword !== ''}
          autoComplete="new-password"
          textContentType="newPassword"
          returnKeyType="done"
        />
        <EntryButton
          testID="reset_password_button"
          title={Language('settings_change_password')}
          color={Colors.BrandBackgroundColor}
          isBusy={isBusy}
          onPress={callService}
        />
      </View>
    </EntryScreen>
  );
}

/**
 * The padding lies inside the shared width limit: before scaling, 400 less 24 on both sides leaves
 * 352 for the controls.
 */
const styles = StyleSheet.create({
  column: {
    ...entryLook.column,
    padding: VVStyle.responsiveSize(24),
    gap: VVStyle.responsiveSize(16),
  },
});
