/** How members reach the service's own account. */
export type ServiceContact = {
  whatsApp: string | number;
  phoneNumber: string | number;
  email: string;
  aboutYourself: string;
};

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Reads the contact card that the service's own profile carries as JSON text. */
export function readContact(text: unknown): ServiceContact | null {
  const card = typeof text === 'string' ? parsed(text) : null;
  if (typeof card !== 'object' || card === null || Array.isArray(card)) return null;
  const { WhatsApp, PhoneNumber, Email, AboutYourself } = card as Record<string, unknown>;
  const numberOrText = (value: unknown) =>
    typeof value === 'number' || typeof value === 'string' ? value : '';
  return {
    whatsApp: numberOrText(WhatsApp),
    phoneNumber: numberOrText(PhoneNumber),
    email: String(numberOrText(Email)),
    aboutYourself: String(numberOrText(AboutYourself)),
  };
}
