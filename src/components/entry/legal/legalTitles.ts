import { Operator } from '@/localization/operator';

// Legal texts are Turkish in every language of the app, and so are their titles.
export const PersonalDataNoticeTitle =
  'Kişisel Verilerin Korunması "Web Sitesi Üyesi" Aydınlatma Metni';
export const MembershipAgreementTitle = `${Operator.serviceName.toLocaleUpperCase('tr')} WEB SİTESİ ÜYELİK SÖZLEŞMESİ`;
export const PrivacyPolicyTitle = 'Gizlilik Sözleşmesi';
export const UserAgreementTitle = 'Üyelik Sözleşmesi';
export const TermsAndPrivacyTitle = 'Kullanım Koşulları ve Gizlilik';
