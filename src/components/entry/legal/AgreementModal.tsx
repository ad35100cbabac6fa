import { LegalDocument } from './LegalDocument';

/** The membership agreement, to be placed in a scroll view. */
export const AgreementModal = () => <LegalDocument name="membershipAgreement" />;
