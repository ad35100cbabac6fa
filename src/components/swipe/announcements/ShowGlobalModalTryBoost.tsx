import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { GlobalModalTryBoost } from './GlobalModalTryBoost';

/** Announces boosts, or that the member has been given one. */
export const ShowGlobalModalTryBoost = (isGift = false): void =>
  showModal(Language('payment_purchase_type_boost'), (close) => (
    <GlobalModalTryBoost isGift={isGift} onClose={close} />
  ));
