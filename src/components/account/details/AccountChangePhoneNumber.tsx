/*
 * Edits the phone number of the account record. The typed text is compared with the held number
 * and measured for length, and no other check of its form is made here. Once `changeAccount`
 * reports success, the field goes back to following the record. Without a record
 * `AccountRecordMissing` is shown, and with a record that has no number the form stays locked and
 * `SupportContact` appears.
 */
import { api } from '@/api/api';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { AccountPage } from '../page/AccountPage';
import { InformationBox } from '../page/InformationBox';
import { AccountRecordMissing } from '../record/AccountRecordMissing';
import { changeAccount } from '../record/accountRecord';
import { useAccountRecord } from '../record/useAccountRecord';
import { useFollowingText } from '../record/useFollowingText';
import { AccountField } from './AccountField';
import { AccountForm } from './AccountForm';
import { ChangeButton } from './ChangeButton';
import { SupportContact } from './SupportContact';

/**
 * Counted in typed characters, not digits, so spaces and signs count as well.
 */
const shortestNumber = 10;

/** Changes the phone number. It is sent as it was typed. */
export function AccountChangePhoneNumber() {
  const account = useAccountRecord();
  const { record } = account;
  const phone = useFollowingText(record?.phone_number);
  const { running, run } = useOneRequest();
  const isBusy = running !== undefined;
  const held = record?.phone_number ?? '';
  // Nine characters are too few; ten are enough if they differ from the held number. An empty
  // `held` rules out any change, whatever is typed.
  const isChanged = held !== '' && phone.text !== held && phone.text.length >= shortestNumber;

  const submitChange = () => {
    // Needed because the keyboard's done key submits too, without regard to how the button is
    // drawn.
    if (!isChanged) return;
    // Named as the record names it, so the same constant serves as the value to send and, in
    // shorthand, as the changed field for the record.
    const phone_number = phone.text;
    run('change', async () => {
      const send = () => api.settings.put.MeChangePhoneNumber(phone_number);
      // `follow` is left out after a failed change, so that what the member typed isn't replaced
      // by the old number.
      if (await changeAccount(send, () => ({ phone_number }))) phone.follow();
    });
  };

  return (
    <AccountPage
      name="AccountChangePhoneNumber"
      title={Language('acc_phone_number')}
      record={record}
    >
      {record ? (
        <AccountForm>
          <AccountField
            testID="account_phone_input"
            label={Language('account_text_change_your_phone')}
            placeholder="5XXXXXXXXX"
            value={phone.text}
            onChangeText={phone.type}
            editable={!isBusy}
            inputMode="tel"
            autoComplete="tel"
            textContentType="telephoneNumber"
            returnKeyType="done"
            onSubmitEditing={submitChange}
          />
          <InformationBox texts={[Language('account_phone_verify_importance_1')]} />
          <ChangeButton
            testID="account_phone_button"
            title={Language('ui_update')}
            isReady={isChanged}
            isBusy={isBusy}
            onPress={submitChange}
          />
          {held === '' && <SupportContact />}
        </AccountForm>
      ) : (
        <AccountRecordMissing {...account} />
      )}
    </AccountPage>
  );
}
