import type { UserObject } from '@/components/profile/record/UserModels';
import {
  hideGlobalModal,
  showGlobalModal,
} from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { GetRandomUUID } from '@/platform/device/random';
import { createSuperlike } from './createSuperlike';
import { EGlobalModalSuperlikeStates } from './EGlobalModalSuperlikeStates';
import { GlobalModalSuperlike } from './GlobalModalSuperlike';

/**
 * Lets the member send a super like to another one, or says that it is sent. `refreshFunction` follows every
 * close by the modal's own controls; `swipeRightFunction` follows every close once the super like is spent, and
 * `onUnspent` when none was.
 */
export function ShowSuperlikeModal(
  userObject: UserObject,
  initialState = EGlobalModalSuperlikeStates.LOADING,
  refreshFunction: (isSendTried: boolean) => void = () => {},
  swipeRightFunction: () => void = () => {},
  onUnspent: () => void = () => {},
): void {
  const modalKey = GetRandomUUID();
  const superlike = createSuperlike(userObject, swipeRightFunction, onUnspent);
  const body = () => (
    <GlobalModalSuperlike
      userObject={userObject}
      initialState={initialState}
      superlike={superlike}
      onClose={() => hideGlobalModal(modalKey)}
      refreshFunction={refreshFunction}
    />
  );
  showGlobalModal({
    modalKey,
    fullScreen: true,
    label: Language('account_menu_consumable_superlike'),
    onDismiss: superlike.close,
    Component: body,
  });
}
