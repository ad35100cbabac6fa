/**
 * Who runs the service and how members reach them. Texts and legal documents read it from here.
 * Every value is an invented example: put in the operator's own before a release.
 */
export const Operator = {
  serviceName: 'Velvano',
  companyName: 'Velvano Örnek Tanışma Hizmetleri A.Ş.',
  shortCompanyName: 'Velvano',
  registerNumber: '0000-0000-0000-0000',
  postalAddress: 'Örnek Mahallesi, Deneme Sokak No: 1, 34000 İstanbul',
  registeredEmail: 'velvano@kep.example.com',
  contactEmail: 'kvkk@example.com',
  supportEmail: 'destek@example.com',
  supportPhone: {
    national: '0850 000 00 00',
    international: '+90 850 000 00 00',
    dialling: '+908500000000',
  },
  whatsApp: {
    national: '0500 000 00 00',
    international: '+90 500 000 00 00',
    dialling: '905000000000',
  },
  website: 'www.example.com',
  firstYear: 2020,
} as const;
