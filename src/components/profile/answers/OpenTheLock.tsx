import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { type LockedQuestion, OpenTheLockModal } from './OpenTheLockModal';

/** Offers to open a locked answer; `callback` brings the profile anew. */
export function OpenTheLock(question: LockedQuestion, callback: () => void): void {
  showModal(Language('open_the_lock'), (close) => (
    <OpenTheLockModal
      isOpen
      onClose={close}
      callbackFunction={callback}
      modalStateGiven={question}
    />
  ));
}
