import { PrivacyPolicyTitle } from './legalTitles';
import { PrivacyPolicyPopupComponent } from './PrivacyPolicyPopupComponent';
import { showLegalModal } from './showLegalModal';

export const ShowPrivacyPolicyPopup = (): void =>
  showLegalModal(PrivacyPolicyTitle, (close) => (
    <PrivacyPolicyPopupComponent hideFunction={close} />
  ));
