/*
 * Opens the membership agreement popup through `showModal` and wires its cross to the `close`
 * function received from there.
 */
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { UserAgreementTitle } from './legalTitles';
import { UserAgreementPopupComponent } from './UserAgreementPopupComponent';

export const ShowUserAgreementPopup = (): void =>
  showModal(
    UserAgreementTitle,
    (close) => <UserAgreementPopupComponent hideFunction={close} />,
    false,
  );
