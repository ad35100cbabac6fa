/*
 * Opens the privacy policy popup through `showModal` and wires its cross to the `close` function
 * received from there.
 */
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { PrivacyPolicyTitle } from './legalTitles';
import { PrivacyPolicyPopupComponent } from './PrivacyPolicyPopupComponent';

export const ShowPrivacyPolicyPopup = (): void =>
  showModal(
    PrivacyPolicyTitle,
    (close) => <PrivacyPolicyPopupComponent hideFunction={close} />,
    false,
  );
