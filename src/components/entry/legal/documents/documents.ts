import type { LegalBlock } from './LegalBlock';
import { MembershipAgreement, MembershipAgreementPopup } from './membershipAgreement';
import { PersonalDataNotice } from './personalDataNotice';
import { PrivacyPolicyPopup } from './privacyPolicy';
import { TermsAndPrivacy } from './termsAndPrivacy';

/** Every legal document, in Turkish whatever the app's language is. Loaded when one is first opened. */
export const LegalDocuments = {
  personalDataNotice: PersonalDataNotice,
  membershipAgreement: MembershipAgreement,
  termsAndPrivacy: TermsAndPrivacy,
  privacyPolicyPopup: PrivacyPolicyPopup,
  membershipAgreementPopup: MembershipAgreementPopup,
} satisfies Record<string, readonly LegalBlock[]>;
