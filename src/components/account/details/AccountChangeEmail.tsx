/*
 * Edits the address held in the account record and, after a successful change, asks the server to
 * mail a verification link. Typing goes into a text of its own, which is compared with the held
 * address to decide whether the button is ready. When the field shows the held address and that
 * address is unverified, `EmailVerification` offers the mail separately. Without a record,
 * `AccountRecordMissing` takes the form's place.
 */
import { useState } from 'react';
import { api } from '@/api/api';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { AccountPage } from '../page/AccountPage';
import { AccountRecordMissing } from '../record/AccountRecordMissing';
import { changeAccount } from '../record/accountRecord';
import { useAccountRecord } from '../record/useAccountRecord';
import { useFollowingText } from '../record/useFollowingText';
import { AccountField } from './AccountField';
import { AccountForm } from './AccountForm';
import { ChangeButton } from './ChangeButton';
import { EmailVerification } from './EmailVerification';
import { SupportContact } from './SupportContact';

/** The server may write an address a little differently than it was typed. */
const plain = (address: string) => address.trim().toLowerCase();

/** Changes the e-mail address, and has the link mailed that verifies it. */
export function AccountChangeEmail() {
  const account = useAccountRecord();
  const { record } = account;
  const email = useFollowingText(record?.email);
  // The last address mailed in this visit, in its `plain` form. Capitals or outer spaces that
  // differ from the held address therefore do not hide that the mail has gone out.
  const [mailedTo, setMailedTo] = useState('');
  // The two kinds are told apart because only a running change locks the field, while either one
  // makes both buttons busy.
  const { running, run } = useOneRequest<'change' | 'mail'>();
  const held = record?.email ?? '';
  // An account without a held address can't be changed here; it gets `SupportContact` instead.
  const isChanged = held !== '' && email.text !== '' && email.text !== held;

  // The request names no address; the parameter just records where the mail went. If the request
  // fails, `mailedTo` keeps its old value and the mail isn't reported as sent.
  const sendVerificationMail = async (address: string) => {
    await api.emailApproval.post.EmailApproval();
    setMailedTo(plain(address));
  };

  const submitChange = () => {
    if (!isChanged) return;
    const newEmail = email.text;
    run('change', async () => {
      const send = () => api.settings.put.MeEmail(newEmail);
      // A new address starts out unverified, and `email_verify: false` is also the value that lets
      // `EmailVerification` appear.
      const changed = () => ({ email: newEmail, email_verify: false });
      // Without a successful change no mail is requested, and the typed text is not given up.
      if (!(await changeAccount(send, changed))) return;
      email.follow();
      await sendVerificationMail(newEmail);
    });
  };

  return (
    <AccountPage
      name="AccountChangeEmail"
      title={Language('account_subpage_title_mail')}
      record={record}
    >
      {record ? (
        <AccountForm>
          <AccountField
            testID="account_email_input"
            label={Language('forgot_password_text_12')}
            value={email.text}
            onChangeText={email.type}
            editable={running !== 'change'}
            inputMode="email"
            autoComplete="email"
            textContentType="emailAddress"
            returnKeyType="done"
            onSubmitEditing={submitChange}
          />
          <ChangeButton
            testID="account_email_button"
            title={Language('ui_update_and_verify')}
            isReady={isChanged}
            isBusy={running !== undefined}
            onPress={submitChange}
          />
          {held === '' && <SupportContact />}
          {record.email_verify === false && held !== '' && email.text === held && (
            <EmailVerification
              isMailSent={mailedTo !== '' && mailedTo === plain(held)}
              isBusy={running !== undefined}
              onAsk={() => run('mail', () => sendVerificationMail(held))}
            />
          )}
        </AccountForm>
      ) : (
        <AccountRecordMissing {...account} />
      )}
    </AccountPage>
  );
}
