import type { UserObject } from '@/components/profile/record/UserModels';
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { VVSwipeMatchModal } from './VVSwipeMatchModal';

/** Announces a match. `onClose` runs when the member closes it by its own buttons, before it is gone. */
export function ShowSwipeMatchModal(
  userObject: UserObject,
  onClose: () => void,
  superLikedByMe = false,
): void {
  showModal(Language('swipe_is_match'), (close) => (
    <VVSwipeMatchModal
      userObject={userObject}
      superLikedByMe={superLikedByMe}
      onClose={() => {
        onClose();
        close();
      }}
    />
  ));
}
