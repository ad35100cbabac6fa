/*
 * Changes a password, either for a viewer who knows the old one or for somebody who has forgotten
 * it. The second way takes two calls that share member.resetCode: the first makes the code and
 * mails it in a link, the second compares it, sets the new password and clears it, so that a code
 * works once.
 */
import { type Calls, Refusal } from '../../callTable';
import { type Member, secretText } from '../../world/world';
import { findByContact, newPassword } from './contacts';

/**
 * The comparison is strict and converts nothing, so a missing value or a number never equals a
 * stored text.
 */
export function checkPassword({ password }: Member, given: unknown) {
  if (password !== given)
    throw new Refusal([
      'Bu şifre doğru değil. Lütfen tekrar dene.',
      'That password isn’t right. Please try again.',
      'Das Passwort stimmt nicht. Bitte versuchen Sie es noch einmal.',
    ]);
}

/**
 * Only an empty entry is refused. The form isn't checked, so a mistyped address gets the same
 * answer as an unknown one.
 */
function typedContact(typed: unknown): string {
  const contact = String(typed ?? '').trim();
  if (contact) return contact;
  throw new Refusal([
    'E-posta adresini veya telefon numaranı yaz.',
    'Please enter your e-mail address or phone number.',
    'Bitte geben Sie Ihre E-Mail-Adresse oder Telefonnummer ein.',
  ]);
}

export function addPasswords(calls: Calls) {
  calls.put('me/password', ({ viewer, body }) => {
    checkPassword(viewer, body.old_password);
    // Two missing values would count as equal here, but newPassword then refuses them as too
    // short.
    if (body.new_value !== body.password_confirm)
      throw new Refusal([
        'Yeni şifreler eşleşmiyor.',
        'The new passwords don’t match.',
        'Die neuen Passwörter stimmen nicht überein.',
      ]);
    viewer.password = newPassword(body.new_value);
    return {};
  });

  calls.open('POST', 'me/email/passwords/reset', ({ world, body, appOrigin }) => {
    // The answer is the same for strangers, so that nobody can find out who is a member.
    const member = findByContact(world, typedContact(body.email));
    if (member) {
      // A further request overwrites the code, so only the latest link works. It has to be set
      // before the mail, which reads it from the member.
      member.resetCode = secretText();
      world.mail(member, `${appOrigin}/sifre-guncelle?auth_code=${member.resetCode}`);
    }
    return {
      message: [
        'Bu adresle bir üyelik varsa şifre yenileme bağlantısı gönderildi.',
        'If there is a membership under this address, a link to reset the password is on its way.',
        'Falls es zu dieser Adresse eine Mitgliedschaft gibt, ist ein Link für ein neues Passwort unterwegs.',
      ],
    };
  });
  calls.open('PUT', 'me/password/forgotten', ({ world, body }) => {
    const member = findByContact(world, typedContact(body.email));
    // A password that is too short is refused before the code is looked at, and the code stays
    // usable for another try.
    const password = newPassword(body.newpassword);
    // The first test matters once the code is cleared: without it an empty auth_code would equal
    // the empty resetCode. An unknown contact gets the same refusal.
    if (!member?.resetCode || member.resetCode !== body.auth_code)
      throw new Refusal([
        'Bu bağlantı artık geçerli değil. Lütfen yeni bir bağlantı iste.',
        'This link is no longer valid. Please request a new one.',
        'Dieser Link ist nicht mehr gültig. Bitte fordern Sie einen neuen an.',
      ]);
    Object.assign(member, { password, resetCode: '' });
    return {};
  });
}
