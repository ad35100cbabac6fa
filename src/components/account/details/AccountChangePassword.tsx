/*
 * Collects the old password and the new one twice, checks them for gaps and mismatch, and sends
 * all three to the server. A submit first refreshes the message under the fields and goes on only
 * if the checks pass. After success the page is left and a success notice shown. The fields are
 * shown even without an account record, but nothing can then be sent; `RecordNeeded` wraps the
 * button for that case.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { api } from '@/api/api';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { showSuccess } from '@/member/showSuccess';
import { AccountPage } from '../page/AccountPage';
import { changeAccount } from '../record/accountRecord';
import { useAccountRecord } from '../record/useAccountRecord';
import { AccountField } from './AccountField';
import { AccountForm } from './AccountForm';
import { ChangeButton } from './ChangeButton';
import { RecordNeeded } from './RecordNeeded';
import { useBackToAccount } from './useBackToAccount';

/** Changes the password. Whether the new one is good enough is for the server to say. */
export function AccountChangePassword() {
  const account = useAccountRecord();
  const [oldPassword, setOldPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  // One switch for all three fields, so the eye on any of them hides or reveals them together.
  const [isHidden, setIsHidden] = useState(true);
  const [message, setMessage] = useState('');
  const { running, run } = useOneRequest();
  const goBack = useBackToAccount();
  const isBusy = running !== undefined;

  // Filled means not empty: there is no trimming and no minimum length, so a single space counts.
  const areFieldsFilled = oldPassword !== '' && newPassword !== '' && repeated !== '';
  const isNewPasswordsMatch = newPassword === repeated;
  // A missing record blocks the change without a message, since the message speaks of the fields
  // alone.
  const isChanged = account.record !== null && areFieldsFilled && isNewPasswordsMatch;

  const submitChange = () => {
    // The keyboard's done key calls this too, so the busy state is checked here and not left to
    // the button. It comes before `setMessage`, so the message stays as it was during a request.
    if (isBusy) return;
    // Rebuilt at every submit, so an earlier complaint disappears once it is settled. With all
    // fields filled and "abc" against "abd", just the mismatch is reported; with the old password
    // also empty, both texts appear. Three empty fields match each other and give the first text
    // alone.
    setMessage(
      [
        areFieldsFilled ? '' : Language('account_password_change_fill_fields'),
        isNewPasswordsMatch ? '' : Language('account_password_change_non_match_new_passwords'),
      ].join(''),
    );
    if (!isChanged) return;
    run('change', async () => {
      const send = () => api.settings.put.MePassword(oldPassword, newPassword, repeated);
      // A refused change ends here, with the page open and the typed passwords still in their
      // fields. No changed fields are passed to `changeAccount`, unlike for the name or the e-mail
      // address.
      if (!(await changeAccount(send))) return;
      goBack();
      showSuccess('account_password_changed');
    });
  };

  // Spread last into each field, so these values win over props of the same name written before
  // them. Passing `onHide` is what makes `AccountField` draw the password variant.
  const shared = {
    secureTextEntry: isHidden,
    onHide: setIsHidden,
    editable: !isBusy,
    returnKeyType: 'done' as const,
  };
  // Marks both entries of the new password alike, so that autofill doesn't offer the old one. `as
  // const` keeps the literal types that the input's props require.
  const newOne = { autoComplete: 'new-password', textContentType: 'newPassword' } as const;
  return (
    <AccountPage
      name="AccountChangePassword"
      title={Language('account_subpage_title_password')}
      record={account.record}
    >
      <AccountForm>
        <AccountField
          testID="account_old_password_input"
          label={Language('settings_old_password')}
          value={oldPassword}
          onChangeText={setOldPassword}
          autoComplete="current-password"
          textContentType="password"
          {...shared}
        />
        <AccountField
          testID="account_new_password_input"
          label={Language('settings_new_password')}
          value={newPassword}
          onChangeText={setNewPassword}
          {...newOne}
          {...shared}
        />
        <AccountField
          testID="account_repeated_password_input"
          label={Language('settings_new_password_again')}
          value={repeated}
          onChangeText={setRepeated}
          onSubmitEditing={submitChange}
          {...newOne}
          {...shared}
        />
        {message !== '' && (
          <Text role="alert" testID="account_password_message" style={styles.message}>
            {message}
          </Text>
        )}
        <RecordNeeded account={account}>
          <ChangeButton
            testID="account_password_button"
            title={Language('ui_update')}
            isReady={isChanged}
            isBusy={isBusy}
            onPress={submitChange}
          />
        </RecordNeeded>
      </AccountForm>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  message: { ...textStyles.small, color: '#cf2a2a' },
});
