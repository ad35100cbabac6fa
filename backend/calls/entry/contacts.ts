import { Refusal } from '../../callTable';
import type { Member, World } from '../../world/world';

/** How members are reached, and the words that let them in. */

const digits = (text: string) => text.replace(/\D/g, '').slice(-10);

/** By e-mail address or phone number, however either was typed. */
export function findByContact(world: World, contact: unknown): Member | undefined {
  const typed = String(contact ?? '')
    .trim()
    .toLowerCase();
  if (!typed) return undefined;
  return [...world.members.values()].find(
    ({ email, phone }) =>
      email.toLowerCase() === typed ||
      (!typed.includes('@') && phone !== '' && digits(phone) === digits(typed)),
  );
}

/** What was typed as an e-mail address or a phone number, whichever it is. */
export function contactOf(typed: unknown): Partial<Member> {
  const contact = String(typed ?? '').trim();
  if (/^\S+@\S+\.\S+$/.test(contact)) return { email: contact, isEmailVerified: false };
  if (/^\+?[\d\s()-]{10,}$/.test(contact)) return { phone: contact };
  throw new Refusal([
    'Geçerli bir e-posta adresi veya telefon numarası yaz.',
    'Please enter a valid e-mail address or phone number.',
    'Bitte geben Sie eine gültige E-Mail-Adresse oder Telefonnummer ein.',
  ]);
}

/** Somebody who gave an address and left before choosing a password: there is no other way back in. */
export const isAbandoned = ({ password, facebookUserId, appleUserId }: Member) =>
  !password && !facebookUserId && !appleUserId;

export function newPassword(typed: unknown): string {
  const password = String(typed ?? '');
  if (password.length >= 6) return password;
  throw new Refusal([
    'Şifren en az 6 karakter olmalı.',
    'Your password must have at least 6 characters.',
    'Ihr Passwort muss mindestens 6 Zeichen lang sein.',
  ]);
}
