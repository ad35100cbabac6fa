import type { ComponentType } from 'react';
import { Stack, StackScreen } from '@/navigation/router';
import { AccountDeleteAccount } from './deletion/AccountDeleteAccount';
import { AccountChangeEmail } from './details/AccountChangeEmail';
import { AccountChangePassword } from './details/AccountChangePassword';
import { AccountChangePhoneNumber } from './details/AccountChangePhoneNumber';
import { AccountChangeUserName } from './details/AccountChangeUserName';
import { AccountLegalInfoScreen } from './legal/AccountLegalInfoScreen';
import { AccountMainScreen } from './main/AccountMainScreen';
import { AccountNotifications } from './notificationSettings/AccountNotifications';
import { AccountSocialMediaConnections } from './socialMedia/AccountSocialMediaConnections';

const pages: Record<string, ComponentType> = {
  AccountMain: AccountMainScreen,
  AccountNotifications,
  AccountChangeUserName,
  AccountChangeEmail,
  AccountChangePassword,
  AccountChangePhoneNumber,
  AccountLegalInfo: AccountLegalInfoScreen,
  AccountSocialMedia: AccountSocialMediaConnections,
  AccountDelete: AccountDeleteAccount,
};

/** The account's pages in a stack of their own. */
export const AccountNavigation = () => (
  <Stack initialRouteName="AccountMain" screenOptions={{ gestureEnabled: false }}>
    {Object.entries(pages).map(([name, component]) => (
      <StackScreen key={name} name={name} component={component} />
    ))}
  </Stack>
);
