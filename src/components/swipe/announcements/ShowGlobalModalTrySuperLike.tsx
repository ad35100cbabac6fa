import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { GlobalModalTrySuperLike } from './GlobalModalTrySuperLike';

/** Announces super likes, or that the member has been given one. */
export const ShowGlobalModalTrySuperLike = (isGift = false): void =>
  showModal(Language('account_menu_consumable_superlike'), (close) => (
    <GlobalModalTrySuperLike isGift={isGift} onClose={close} />
  ));
