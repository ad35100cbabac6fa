import { UserAgreementTitle } from './legalTitles';
import { showLegalModal } from './showLegalModal';
import { UserAgreementPopupComponent } from './UserAgreementPopupComponent';

export const ShowUserAgreementPopup = (): void =>
  showLegalModal(UserAgreementTitle, (close) => (
    <UserAgreementPopupComponent hideFunction={close} />
  ));
