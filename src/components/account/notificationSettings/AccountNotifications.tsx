/*
 * Switches one account page between two views, the list of notification kinds and the channel
 * switches of the picked kind; an empty `selectedKind` stands for the list. Both views share one
 * scroll area, so the list's offset is noted when a kind is picked and put back on return. Without
 * an account record neither view is drawn.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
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
  // The hook sits on the page and not in the switches, so opening and closing a kind doesn't mount
  // it anew.
  const loading = useRecord('notificationSettings', loadNotificationSettings);
  const scrollArea = useRef<ScrollView>(null);
  // A ref, so scrolling doesn't draw the page anew; it is read when a kind is picked.
  const offset = useRef(0);
  // The list comes back where it was left.
  const [{ selectedKind, listOffset }, setSelected] = useState({ selectedKind: '', listOffset: 0 });
  useLayoutEffect(() => {
    // A list left at 340 opens the kind at 0, and closing the kind scrolls back to 340.
    const y = selectedKind === '' ? listOffset : 0;
    scrollArea.current?.scrollTo({ y, animated: false });
  }, [selectedKind, listOffset]);
  return (
    <AccountPage
      name="AccountNotifications"
      title={Language('ui_notification_settings')}
      record={account.record}
      scrollRef={scrollArea}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
    >
      {!account.record ? (
        <AccountRecordMissing {...account} />
      ) : selectedKind === '' ? (
        <KindList
          onSelect={(kind) => setSelected({ selectedKind: kind, listOffset: offset.current })}
        />
      ) : (
        <ChannelSwitches
          kind={selectedKind}
          loading={loading}
          onClose={() => setSelected({ selectedKind: '', listOffset })}
        />
      )}
    </AccountPage>
  );
}
