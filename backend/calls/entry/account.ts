/*
 * Lets members read and change their own account, leave the service and complain about others. A
 * new address or number first goes through contactOf for its form and then through checkIsFree for
 * its owner, and only then reaches the viewer. Both throw a Refusal, so a rejected value leaves
 * the account as it was.
 */
import type { AccountAnswer, DeleteReason } from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal, Refusal } from '../../callTable';
import { inLanguage, type Text } from '../../world/language';
import { sendApproval } from '../../world/life/happenings';
import { endMembership } from '../../world/members';
import { contactOf, findByContact } from './contacts';
import { checkPassword } from './passwords';

/**
 * The field name comes first and the rest forms a Text in the order Turkish, English, German. The
 * destructuring in user_delete_reasons relies on this layout.
 */
const reasons: [fieldName: string, ...text: Text][] = [
  [
    'togetherness_find_here',
    'Aradığım kişiyi Velvano’da buldum',
    'I found the right person on Velvano',
    'Ich habe bei Velvano den richtigen Menschen gefunden',
  ],
  [
    'togetherness_find_mysocial',
    'Kendi çevremden biriyle tanıştım',
    'I met somebody through people I know',
    'Ich habe in meinem Umfeld jemanden kennengelernt',
  ],
  [
    'togetherness_find_other_site',
    'Başka bir yerde biriyle tanıştım',
    'I met somebody elsewhere',
    'Ich habe anderswo jemanden kennengelernt',
  ],
  [
    'cancel_my_search',
    'Arayışıma ara veriyorum',
    'I am taking a break',
    'Ich mache eine Pause bei der Suche',
  ],
  [
    'toomuch_user_invite',
    'Çok fazla mesaj alıyorum',
    'I get too many messages',
    'Ich bekomme zu viele Nachrichten',
  ],
  [
    'slightly_user_invite',
    'Yeterince ilgi görmüyorum',
    'Too few people are interested in me',
    'Es interessieren sich zu wenige für mich',
  ],
  [
    'toomuch_get_email',
    'Çok fazla e-posta alıyorum',
    'I get too many e-mails',
    'Ich bekomme zu viele E-Mails',
  ],
];

/**
 * The contact is undefined when contactOf recognised the other kind, such as a phone number typed
 * as the new e-mail address, and that is refused here too. Members may enter their own contact
 * again, as they are its owner.
 */
function checkIsFree({ world, viewer }: Call, contact?: string) {
  const owner = findByContact(world, contact);
  if (!contact || (owner && owner !== viewer))
    throw new Refusal([
      'Bu adres veya numara kullanılamıyor. Lütfen başka birini dene.',
      'This address or number can’t be used. Please try another one.',
      'Diese Adresse oder Nummer kann nicht verwendet werden. Bitte versuchen Sie es mit einer anderen.',
    ]);
}

export function addAccount(calls: Calls) {
  calls.get('me/account', ({ viewer }) => {
    // The tokens themselves aren't sent: the app learns only whether each is filled.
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
    // Trimming comes before the check, so a name made of blanks is refused as well.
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
  calls.put('me/email', (call) => {
    const { email } = contactOf(call.body.new_email);
    checkIsFree(call, email);
    // The mark is reset with each change, even if the same address is entered again. The check
    // above has to run first, or an undefined address could overwrite the old one.
    Object.assign(call.viewer, { email, isEmailVerified: false });
    return {};
  });
  calls.post('email_approval', ({ world, viewer }) => {
    sendApproval(world, viewer);
    return {};
  });
  calls.put('me/change_phone_number', (call) => {
    // The number is stored as it was typed. Two spellings still count as the same number when
    // their last ten digits agree, since that is what findByContact compares.
    const { phone } = contactOf(call.body.phone_number);
    checkIsFree(call, phone);
    Object.assign(call.viewer, { phone });
    return {};
  });
  calls.get('user_delete_reasons', ({ viewer }) => {
    const items: DeleteReason[] = reasons.map(([field_name, ...text]) => ({
      field_name,
      text: inLanguage(viewer.language, text),
      condition_field_name: '',
    }));
    return { items };
  });
  calls.delete('me', ({ world, viewer, query }) => {
    // Throws when the password differs, so the membership ends only after a match.
    checkPassword(viewer, query.password);
    endMembership(world, viewer.id);
    return {};
  });

  // Serves both complaint routes. The member is always named in the body; the id in the news feed
  // path isn't used. A missing or unreadable id becomes NaN and is refused as unknown.
  const complain = ({ world, viewer, body }: Call) => {
    const id = Number(body.complained_user_id);
    if (!world.members.has(id) || id === viewer.id) throw pointerRefusal();
    if (Number(body.block_user) === 1) {
      // Unlike other pointers, this one has to lead back to the viewer and not to the other
      // member. If it doesn't, the whole complaint is refused and no block is made.
      if (world.pointers.read('block_code', viewer.id, body.block_user_auth_code) !== viewer.id)
        throw pointerRefusal();
      world.link('block', viewer.id, id, { isSeen: true });
    }
    // With as const the three texts stay a tuple; otherwise the type would widen to a list of any
    // length.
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
