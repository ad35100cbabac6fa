/*
 * Asks in a global modal whether to log out, and starts the logout from the destructive button.
 * The other button does nothing of its own.
 */
import { IconError } from '@/components/icons/controlIcons';
import { ShowGlobalModalTextAndButtons } from '@/components/user-interface/modals/ShowGlobalModalTextAndButtons';
import { EVVGenericButtonStyle } from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { LogoutTheUser } from '@/member/logout';
import { NavigateToLanding } from '@/navigation/NavigationFunctions';

const pauseForLanding = 100;

/** Asks before logging the member out; `afterSuccess` follows once the landing page is open. */
export function LogoutPopup({ afterSuccess = () => {} }: { afterSuccess?: () => void } = {}): void {
  // `afterSuccess` is scheduled once `LogoutTheUser` has resolved, and a rejection skips it. The
  // landing page is opened through the callback given to `LogoutTheUser`, and the 100 ms pause
  // comes on top of that.
  const logOut = async () => {
    await LogoutTheUser(() => NavigateToLanding(true));
    setTimeout(afterSuccess, pauseForLanding);
  };
  ShowGlobalModalTextAndButtons(
    Language('register_are_you_sure_to_exit'),
    [
      {
        text: Language('my_profile_dialog_button_2'),
        style: EVVGenericButtonStyle.destructive,
        onPress: () => void logOut(),
      },
      { text: Language('acc_quit'), style: EVVGenericButtonStyle.default, onPress: () => {} },
    ],
    <IconError />,
  );
}
