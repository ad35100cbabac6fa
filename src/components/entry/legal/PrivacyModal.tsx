import { LegalDocument } from './LegalDocument';

/** The terms of use and, after them, the privacy agreement, to be placed in a scroll view. */
export const PrivacyModal = () => <LegalDocument name="termsAndPrivacy" />;
