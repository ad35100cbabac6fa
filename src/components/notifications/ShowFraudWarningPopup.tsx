import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { FraudWarningPopupComponent } from './FraudWarningPopupComponent';

/** Greets a new member with advice on how to stay safe. */
export const ShowFraudWarningPopup = (): void =>
  showModal(Language('payment_warning'), (close) => (
    <FraudWarningPopupComponent hideFunction={close} />
  ));
