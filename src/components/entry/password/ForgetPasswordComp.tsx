/*
 * Sends the text a member types as a request for a reset message and moves one screen through
 * three steps: form, waiting and confirmation. The step alone decides what is drawn below the
 * picture and the title, so two steps are not seen together. A successful request ends in the
 * confirmation; a failed one shows its error and then brings the form back. The ways out, in the
 * header and in the confirmation, lead to the login, but only the second resets the step first.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { Colors } from '@/components/user-interface/Colors';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { Operator } from '@/localization/operator';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { NavigateToLogin } from '@/navigation/NavigationFunctions';
import { EntryButton } from '../look/EntryButton';
import { EntryField } from '../look/EntryField';
import { EntryScreen } from '../look/EntryScreen';
import { entryLook } from '../look/entryLook';
import { TextLink } from '../look/TextLink';
import { failureOf } from '../waysIn/openRegistration';
import { LetterPicture } from './LetterPicture';

/** Asks for the message with which a member sets a new password. */
export function ForgetPasswordComp() {
  // Held here and not in the field, because the field is unmounted while the request runs. After a
  // failure the new field gets this value back.
  const [whatIAmWriting, changeWhatIAmWriting] = useState('');
  const [step, setStep] = useState<'form' | 'isWaiting' | 'isRequested'>('form');
  const { run } = useOneRequest();

  // Shared by the button and the keyboard's send key, so both go through the same `run` under the
  // same name.
  const sendForgot = () =>
    run('send', async () => {
      // Takes the field and the button off the screen, which leaves nothing to press for a second
      // request until this one ends.
      setStep('isWaiting');
      try {
        await api.settings.post.MeEmailPasswordsReset(whatIAmWriting);
        // Reached only when the request succeeded, so a form opened again after the confirmation
        // starts empty.
        changeWhatIAmWriting('');
        setStep('isRequested');
      } catch (error) {
        // Awaited before the step changes: the spinner stays until the error has been dealt with,
        // and only then does the form return.
        await genericErrorCaller(failureOf(error).answer);
        // What the member typed is still there.
        setStep('form');
      }
    });

  // Resets the step before it navigates. Should the page stay mounted behind the login, it shows
  // the form on the next visit and not the old confirmation.
  const leaveConfirmation = () => {
    setStep('form');
    NavigateToLogin();
  };

  return (
    <EntryScreen
      header={
        <View style={styles.header}>
          <TextLink title={Language('profile_return')} onPress={NavigateToLogin} isStrong />
        </View>
      }
    >
      <View style={styles.column}>
        <LetterPicture isSent={step === 'isRequested'} />
        <Text accessibilityRole="header" style={styles.title}>
          {Language('login_forgot_password_2')}
        </Text>
        {step === 'isWaiting' && (
          <ActivityIndicator size="large" color={Colors.BrandColor} style={styles.waiting} />
        )}
        {step === 'isRequested' && (
          <>
            <Text accessibilityRole="alert" style={[styles.text, styles.done]}>
              {Language('forgot_password_mail_is_sent')}
            </Text>
            <TextLink title={Language('profile_return')} onPress={leaveConfirmation} isStrong />
          </>
        )}
        {step === 'form' && (
          <>
            <Text style={styles.text}>{Language('forgot_password_description_text')}</Text>
            <EntryField
              testID="forgot_password_input"
              placeholder={Language('forgot_password_placeholder_for')}
              value={whatIAmWriting}
              onChangeText={changeWhatIAmWriting}
              autoComplete="username"
              textContentType="username"
              returnKeyType="send"
              onSubmitEditing={sendForgot}
            />
            <EntryButton
              testID="forgot_password_button"
              title={Language('ios_help_page_continue_text')}
              color={entryLook.green}
              onPress={sendForgot}
            />
            <Text style={[styles.text, styles.help]}>
              {[
                Language('forgot_password_text_14'),
                Operator.supportEmail,
                Language('forgot_password_text_15').trim(),
                // A number to dial stays in one piece.
                Language('forgot_password_text_16').replaceAll(' ', '\u00A0'),
                Language('forgot_password_text_17'),
              ].join(' ')}
            </Text>
          </>
        )}
      </View>
    </EntryScreen>
  );
}

/**
 * In the style arrays above, `done` and `help` come after `text`; later entries win, which is how
 * the green replaces the shared text colour.
 */
const styles = StyleSheet.create({
  header: {
    height: VVStyle.responsiveSize(45),
    paddingHorizontal: VVStyle.responsiveSize(8),
    alignItems: 'flex-start',
    borderBottomWidth: 1,
    borderBottomColor: Colors.GreyStroke,
    backgroundColor: Colors.White,
  },
  column: {
    ...entryLook.column,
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
  text: { ...entryLook.text, textAlign: 'center' },
  waiting: { height: VVStyle.responsiveSize(100) },
  done: { color: entryLook.green },
  help: { marginTop: VVStyle.responsiveSize(8) },
});
