import type { AccountAnswer, DeleteReason } from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal, Refusal } from '../../callTable';
import type { Member, World } from '../../world/world';
import { findByContact } from './entry';

const reasons: DeleteReason[] = [
  ['togetherness_find_here', 'Aradığım kişiyi Velvano’da buldum'],
  ['togetherness_find_mysocial', 'Kendi çevremden biriyle tanıştım'],
  ['togetherness_find_other_site', 'Başka bir yerde biriyle tanıştım'],
  ['cancel_my_search', 'Arayışıma ara veriyorum'],
  ['toomuch_user_invite', 'Çok fazla mesaj alıyorum'],
  ['slightly_user_invite', 'Yeterince ilgi görmüyorum'],
  ['toomuch_get_email', 'Çok fazla e-posta alıyorum'],
].map(([field_name = '', text = '']) => ({ field_name, text, condition_field_name: '' }));

function checkPassword({ password }: Member, given: unknown) {
  if (password !== given)
    throw new Refusal(['Şifren hatalı.', 'Wrong password.', 'Falsches Passwort.']);
}

function checkIsFree({ world, viewer }: Call, contact: string) {
  const owner = findByContact(world, contact);
  if (!contact || (owner && owner !== viewer))
    throw new Refusal([
      'Bu adres veya numara kullanılamıyor.',
      'This address or number can’t be used.',
      'Diese Adresse oder Nummer kann nicht verwendet werden.',
    ]);
}

function endMembership(world: World, id: number) {
  world.members.delete(id);
  world.conversations = world.conversations.filter(({ members }) => !members.includes(id));
  for (const tokens of [world.jwts, world.accessTokens])
    for (const [token, owner] of tokens) if (owner === id) tokens.delete(token);
}

export function addAccount(calls: Calls) {
  calls.get('me/account', ({ viewer }) => {
    const data: AccountAnswer = {
      name: viewer.name,
      email: viewer.email,
      email_verify: viewer.isEmailVerified,
      phone_number: viewer.phone,
      social_connections: {
        facebook_confirmation: viewer.facebookToken !== '',
        instagram_confirmation: viewer.instagramToken !== '',
      },
    };
    return { data };
  });
  calls.put('me/name', ({ viewer, body }) => {
    const name = String(body.new_name ?? '').trim();
    if (!name)
      throw new Refusal([
        'Adını yazar mısın?',
        'Please enter your name.',
        'Bitte geben Sie Ihren Namen ein.',
      ]);
    viewer.name = name;
    return {};
  });
  calls.put('me/password', ({ viewer, body }) => {
    checkPassword(viewer, body.old_password);
    if (!body.new_value || body.new_value !== body.password_confirm)
      throw new Refusal([
        'Yeni şifreler eşleşmiyor.',
        'The new passwords don’t match.',
        'Die neuen Passwörter stimmen nicht überein.',
      ]);
    viewer.password = String(body.new_value);
    return {};
  });
  calls.put('me/email', (call) => {
    const email = String(call.body.new_email ?? '').trim();
    checkIsFree(call, email);
    Object.assign(call.viewer, { email, isEmailVerified: false });
    return {};
  });
  calls.put('me/change_phone_number', (call) => {
    const phone = String(call.body.phone_number ?? '').trim();
    checkIsFree(call, phone);
    call.viewer.phone = phone;
    return {};
  });
  calls.get('user_delete_reasons', () => ({ items: reasons }));
  calls.delete('me', ({ world, viewer, query }) => {
    checkPassword(viewer, query.password);
    endMembership(world, viewer.id);
    return {};
  });

  const complain = ({ world, viewer, body }: Call) => {
    const id = Number(body.complained_user_id);
    if (!world.members.has(id) || id === viewer.id) throw pointerRefusal();
    if (Number(body.block_user) === 1) {
      if (world.pointers.read('block_code', viewer.id, body.block_user_auth_code) !== viewer.id)
        throw pointerRefusal();
      world.link('block', viewer.id, id, { isSeen: true });
    }
    const message = [
      'Şikayetin bize ulaştı. En kısa sürede inceleyeceğiz.',
      'We have received your complaint and will look into it soon.',
      'Ihre Meldung ist bei uns angekommen. Wir kümmern uns so bald wie möglich darum.',
    ] as const;
    return { message };
  };
  calls.post('me/complaints', complain);
  calls.post('news_feed/:id/complaint', complain);
}
