import { LegalPopup } from './LegalPopup';
import { UserAgreementTitle } from './legalTitles';

type Props = { hideFunction?: () => void };

/** The membership agreement as the body of a modal. */
export const UserAgreementPopupComponent = ({ hideFunction = () => {} }: Props) => (
  <LegalPopup
    title={UserAgreementTitle}
    name="membershipAgreementPopup"
    hideFunction={hideFunction}
  />
);
