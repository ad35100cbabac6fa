import { LegalDocument } from './LegalDocument';

/** The notice to members about their personal data, to be placed in a scroll view. */
export const KVKKModal = () => <LegalDocument name="personalDataNotice" />;
