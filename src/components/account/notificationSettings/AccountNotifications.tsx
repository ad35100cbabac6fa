import { useState } from 'react';
import { useRecord } from '@/components/lists/useRecord';
import { Language } from '@/localization/Language';
import { AccountPage } from '../page/AccountPage';
import { AccountRecordMissing } from '../record/AccountRecordMissing';
import { useAccountRecord } from '../record/useAccountRecord';
import { ChannelSwitches } from './ChannelSwitches';
import { KindList } from './KindList';
import { loadNotificationSettings } from './notificationSettings';

/** What the member is told of, and how it may reach them. */
export function AccountNotifications() {
  const account = useAccountRecord();
  const loading = useRecord('notificationSettings', loadNotificationSettings);
  const [selectedKind, setSelectedKind] = useState('');
  return (
    <AccountPage
      name="AccountNotifications"
      title={Language('ui_notification_settings')}
      record={account.record}
    >
      {!account.record ? (
        <AccountRecordMissing {...account} />
      ) : selectedKind === '' ? (
        <KindList onSelect={setSelectedKind} />
      ) : (
        <ChannelSwitches
          kind={selectedKind}
          loading={loading}
          onClose={() => setSelectedKind('')}
        />
      )}
    </AccountPage>
  );
}
