/*
 * Edits the member's name, which is held in two places: the account record and the session.
 * `changeAccount` sends the new name together with the change for the record, and `showNewName`
 * then writes it to the session. Last of all the page is left. A change that doesn't succeed
 * touches neither the session nor the navigation.
 */
import { api } from '@/api/api';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { GetSession, SaveSessionActions } from '@/member/sessionActions';
import { GetUserSessionObject } from '@/store/session';
import { AccountPage } from '../page/AccountPage';
import { changeAccount } from '../record/accountRecord';
import { useAccountRecord } from '../record/useAccountRecord';
import { useFollowingText } from '../record/useFollowingText';
import { AccountField } from './AccountField';
import { AccountForm } from './AccountForm';
import { ChangeButton } from './ChangeButton';
import { RecordNeeded } from './RecordNeeded';
import { useBackToAccount } from './useBackToAccount';

/** The new name is in the session at once; the server's copy follows, with whatever else it has changed. */
function showNewName(name: string) {
  // Both spreads matter: the outer one keeps the rest of the session, the inner one the rest of
  // the profile, and only `name` is replaced.
  const session = GetUserSessionObject();
  void SaveSessionActions({ ...session, profile: { ...session.profile, name } });
  // Neither call is awaited, so leaving the page doesn't wait for them. A failed refresh is
  // ignored, as the rename itself has already succeeded.
  GetSession(true).catch(() => {});
}

/** Changes the name that other members see. */
export function AccountChangeUserName() {
  const account = useAccountRecord();
  const name = useFollowingText(account.record?.name);
  const { running, run } = useOneRequest();
  const goBack = useBackToAccount();
  const isBusy = running !== undefined;
  const oldName = account.record?.name ?? '';
  // While no record has arrived `oldName` is empty and nothing can be submitted. The comparison is
  // exact, so "Ana" to "ana" counts as a change.
  const isChanged = oldName !== '' && name.text !== oldName;

  const submitChange = () => {
    if (!isChanged) return;
    const newName = name.text;
    run('change', async () => {
      // The server is given the old name along with the new one, so `oldName` must be the value
      // from the record and not the typed text.
      const send = () => api.settings.put.MeName(newName, oldName);
      if (!(await changeAccount(send, () => ({ name: newName })))) return;
      // These three run only after success: the field follows the record again, the session gets
      // the name, and then the page closes.
      name.follow();
      showNewName(newName);
      goBack();
    });
  };

  return (
    <AccountPage
      name="AccountChangeUserName"
      title={Language('account_subpage_title_name')}
      record={account.record}
    >
      <AccountForm>
        <AccountField
          testID="account_name_input"
          label={Language('account_user_name')}
          value={name.text}
          onChangeText={name.type}
          editable={!isBusy}
          autoCapitalize="words"
          autoComplete="name"
          textContentType="name"
          returnKeyType="done"
          onSubmitEditing={submitChange}
        />
        <RecordNeeded account={account}>
          <ChangeButton
            testID="account_name_button"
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
