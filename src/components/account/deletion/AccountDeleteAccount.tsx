/*
 * Loads the list of reasons for leaving and hands it to `DeletionForm` once there is an answer;
 * `NotLoaded` is given the same request to stand in for it. The page also owns the scroll area, so
 * that it can bring the form's end into view when the member starts to write there.
 */
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { api } from '@/api/api';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { useRecord } from '@/components/lists/useRecord';
import { Language } from '@/localization/Language';
import { AccountPage } from '../page/AccountPage';
import { useAccountRecord } from '../record/useAccountRecord';
import { DeletionForm } from './DeletionForm';

/** Milliseconds until the on-screen keyboard stands. */
const keyboardRise = 500;

/** Ends the membership, after a reason and the password. */
export function AccountDeleteAccount() {
  const { record } = useAccountRecord();
  const reasons = useRecord('reasons', () => api.user.get.UserDeleteReasons());
  const scrollArea = useRef<ScrollView>(null);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Clears a scroll that is still waiting when the page goes away.
  useEffect(() => () => clearTimeout(scrolling.current), []);

  // Each call replaces the waiting timer, so two calls in quick succession scroll once. Scrolling
  // before the keyboard stands would measure the taller area.
  const showWhatIsTyped = () => {
    clearTimeout(scrolling.current);
    scrolling.current = setTimeout(() => scrollArea.current?.scrollToEnd(), keyboardRise);
  };

  return (
    <AccountPage
      name="AccountDelete"
      title={Language('acc_membership_cancel')}
      record={record}
      scrollRef={scrollArea}
    >
      <NotLoaded testID="account_delete" of={reasons} />
      {reasons.answer && <DeletionForm reasons={reasons.answer} onWriting={showWhatIsTyped} />}
    </AccountPage>
  );
}
