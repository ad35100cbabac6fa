import { closeTopModal, dismissModals } from '@/components/user-interface/modals/openModals';
import { closeDialogs, dismissDialogs } from '@/platform/screen/dialogs';
import { GetUserId, IsUserHasSession } from '@/store/session';
import { store } from '@/store/store';

/** Takes away every window that lies above the screens. */
export function closeModals(): void {
  while (closeTopModal());
}

/** Leaves what lies above the screens as the member would with the system's back: what can't be left stays. */
export function dismissAboveScreens(): void {
  dismissDialogs();
  dismissModals();
}

/**
 * What one member was asked or told is not for the next one. Whoever comes in needs no word any more on why
 * they couldn't, but keeps what a link has opened for them.
 */
export function closeWithMember(): () => void {
  let memberId = GetUserId();
  return store.subscribe(() => {
    if (GetUserId() === memberId) return;
    memberId = GetUserId();
    closeDialogs();
    if (!IsUserHasSession()) closeModals();
  });
}
