/*
 * Describes the rows of the account's main page as a table: what each looks like, when it shows
 * and what a press does. Each entry spreads the shared defaults first and adds its own fields
 * after them, so it can replace a default by naming it. AccountButtonComp reads the entries and
 * supplies the record; every entry but logout navigates to a page.
 */
import type { ReactNode } from 'react';
import {
  IconCircleConnections,
  IconEnvelope,
  IconFileFolder,
  IconFineTuning,
  IconIdentity,
  IconIPhone,
  IconLockThin,
  IconLogout,
  IconPersonDelete,
  IconUserBlock,
  IconUserNotInterested,
} from '@/components/icons/settingsIcons';
import type { TextKey } from '@/localization/Language';
import {
  NavigateToAccountChangeEmail,
  NavigateToAccountChangePassword,
  NavigateToAccountChangePhoneNumber,
  NavigateToAccountChangeUserName,
  NavigateToAccountDeactivateOrDelete,
  NavigateToAccountLegalInfo,
  NavigateToAccountNotificationSettings,
  NavigateToAccountSocialMedia,
  NavigateToBlockedUsers,
  NavigateToNotInterestedUsers,
} from '@/navigation/NavigationFunctions';
import { LogoutPopup } from '../LogoutPopup';
import type { MeAccountRecord } from '../record/accountRecord';

export type AccountButton = {
  /**
   * Is both the React key and the end of the row's testID, so it has to be unique: 'email' gives
   * generic_tabs_item_email.
   */
  key: string;
  title: TextKey;
  /**
   * A component and not an element, so that the row can set its size and colour.
   */
  icon: (props: { size?: number; color?: string }) => ReactNode;
  /**
   * Left out, it falls back to the colour that AccountButtonComp uses by default.
   */
  iconColor?: string;
  /**
   * Gets null when the row is pressed before the record is there, which can happen to an entry
   * with needsNoRecord.
   */
  onPressFunction: (record: MeAccountRecord | null) => void;
  /**
   * Asked only once there is a record, so it needn't deal with null.
   */
  decisionMakingFunction: (record: MeAccountRecord) => boolean;
  extraComponent: ReactNode;
  halfOpacity?: boolean;
  /** Stands there before the account record does: whoever wants to leave waits for nothing. */
  needsNoRecord?: boolean;
};

/**
 * Has to be spread before an entry's own fields; spread after them, it would overwrite a decision
 * or an extra component that the entry sets.
 */
const usual = { decisionMakingFunction: () => true, extraComponent: null };

/** The ways from the account's main page, in their order. */
export const AccountButtonsList: AccountButton[] = [
  {
    ...usual,
    key: 'userName',
    title: 'account_user_name',
    icon: IconIdentity,
    // The arrow function drops the record that a press passes along, so the navigation function is
    // called without an argument. The entries below do the same.
    onPressFunction: () => NavigateToAccountChangeUserName(),
  },
  {
    ...usual,
    key: 'email',
    title: 'mobile_acc_mail_u_lowercase',
    icon: IconEnvelope,
    onPressFunction: () => NavigateToAccountChangeEmail(),
  },
  {
    ...usual,
    key: 'phoneNumber',
    title: 'acc_phone_number',
    icon: IconIPhone,
    onPressFunction: () => NavigateToAccountChangePhoneNumber(),
  },
  {
    ...usual,
    key: 'password',
    title: 'acc_password',
    icon: IconLockThin,
    onPressFunction: () => NavigateToAccountChangePassword(),
  },
  {
    ...usual,
    key: 'blockedUsersPage',
    title: 'blocked_users_page_title',
    icon: IconUserBlock,
    onPressFunction: () => NavigateToBlockedUsers(),
  },
  {
    ...usual,
    key: 'notInterestedUsersPage',
    title: 'not_interested_users_page_title',
    icon: IconUserNotInterested,
    onPressFunction: () => NavigateToNotInterestedUsers(),
  },
  {
    ...usual,
    key: 'notificationSettings',
    title: 'ui_notification_settings',
    icon: IconFineTuning,
    onPressFunction: () => NavigateToAccountNotificationSettings(),
  },
  {
    ...usual,
    key: 'socialNetworkConnections',
    title: 'ui_social_network_links',
    icon: IconCircleConnections,
    onPressFunction: () => NavigateToAccountSocialMedia(),
  },
  {
    ...usual,
    key: 'legalInformation',
    title: 'account_privacy_agreement_kvkk',
    icon: IconFileFolder,
    onPressFunction: () => NavigateToAccountLegalInfo(),
  },
  {
    ...usual,
    key: 'logout',
    title: 'ui_logout',
    icon: IconLogout,
    // This row can be pressed while the record is still null, and the popup is opened without it.
    onPressFunction: () => LogoutPopup(),
    needsNoRecord: true,
  },
  {
    ...usual,
    key: 'deleteUser',
    title: 'acc_membership_cancel',
    icon: IconPersonDelete,
    iconColor: '#B3BACC',
    // halfOpacity reaches the row as isFaint. It concerns the look, as the icon's own colour does:
    // the press handler is passed on as for other rows.
    onPressFunction: () => NavigateToAccountDeactivateOrDelete(),
    halfOpacity: true,
  },
];
