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

/** The account's pages in a stack of their own. */
export const AccountNavigation = () => (
  <Stack initialRouteName="AccountMain" screenOptions={{ gestureEnabled: false }}>
    <StackScreen name="AccountMain" component={AccountMainScreen} />
    <StackScreen name="AccountNotifications" component={AccountNotifications} />
    <StackScreen name="AccountChangeUserName" component={AccountChangeUserName} />
    <StackScreen name="AccountChangeEmail" component={AccountChangeEmail} />
    <StackScreen name="AccountChangePassword" component={AccountChangePassword} />
    <StackScreen name="AccountChangePhoneNumber" component={AccountChangePhoneNumber} />
    <StackScreen name="AccountLegalInfo" component={AccountLegalInfoScreen} />
    <StackScreen name="AccountSocialMedia" component={AccountSocialMediaConnections} />
    <StackScreen name="AccountDelete" component={AccountDeleteAccount} />
  </Stack>
);
