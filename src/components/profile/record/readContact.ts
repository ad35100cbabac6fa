import { readJson } from '@/platform/readJson';
import { isRecord } from '@/store/storedRecord';

/** How members reach the service's own account. */
export type ServiceContact = {
  whatsApp: string | number;
  phoneNumber: string | number;
  email: string;
  aboutYourself: string;
};

/** Reads the contact card that the service's own profile carries as JSON text. */
export function readContact(text: unknown): ServiceContact | null {
  const card = readJson(text);
  if (!isRecord(card)) return null;
  const { WhatsApp, PhoneNumber, Email, AboutYourself } = card;
  const numberOrText = (value: unknown) =>
    typeof value === 'number' || typeof value === 'string' ? value : '';
  return {
    whatsApp: numberOrText(WhatsApp),
    phoneNumber: numberOrText(PhoneNumber),
    email: String(numberOrText(Email)),
    aboutYourself: String(numberOrText(AboutYourself)),
  };
}
