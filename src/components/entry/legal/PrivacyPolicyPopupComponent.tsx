import { LegalPopup } from './LegalPopup';
import { PrivacyPolicyTitle } from './legalTitles';

type Props = { hideFunction?: () => void };

/** The privacy policy as the body of a modal. */
export const PrivacyPolicyPopupComponent = ({ hideFunction = () => {} }: Props) => (
  <LegalPopup title={PrivacyPolicyTitle} name="privacyPolicyPopup" hideFunction={hideFunction} />
);
