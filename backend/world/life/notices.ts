import type { LiveVisitorEvent, NotificationSetting } from '../../../src/api/records';
import { countsOf } from '../counts';
import { inLanguage, type Text } from '../language';
import { isBlocked, portraitUrl } from '../members';
import { type Member, type NoticeKind, now, type World } from '../world';

/** Every kind of notification that a member can switch off, with its text under the other one's name. */
export const noticeTexts: Record<NoticeKind, Text> = {
  ntf_new_message: ['Sana mesaj gönderdi.', 'Sent you a message.', 'Hat Ihnen geschrieben.'],
  ntf_read_message: ['Mesajını okudu.', 'Read your message.', 'Hat Ihre Nachricht gelesen.'],
  ntf_new_match: ['Sana uygun olabilir.', 'Could be right for you.', 'Könnte gut zu Ihnen passen.'],
  ntf_new_swipe_match: [
    'Birbirinizi beğendiniz!',
    'You like each other!',
    'Sie gefallen einander!',
  ],
  ntf_new_swipe_likes_waiting: [
    'Beğenisine henüz yanıt vermedin.',
    'Is waiting for your answer to a like.',
    'Wartet noch auf Ihre Antwort.',
  ],
  ntf_new_visit: ['Profilini ziyaret etti.', 'Visited your profile.', 'Hat Ihr Profil besucht.'],
  ntf_new_wink: ['Sana göz kırptı.', 'Winked at you.', 'Hat Ihnen zugezwinkert.'],
  ntf_new_favorite: [
    'Seni favorilerine ekledi.',
    'Added you to their favorites.',
    'Hat Sie zu den Favoriten hinzugefügt.',
  ],
  ntf_new_like: ['Seni beğendi.', 'Likes you.', 'Hat Ihnen ein Like gegeben.'],
  ntf_suggested_user: ['Bugünün önerisi.', 'Suggested for you today.', 'Ihr Vorschlag des Tages.'],
  ntf_new_swipe_candidates: [
    'Keşfet’te seni bekliyor.',
    'Is waiting for you in Explore.',
    'Wartet unter „Entdecken“ auf Sie.',
  ],
  ntf_new_picture: [
    'Yeni bir fotoğraf ekledi.',
    'Added a new photo.',
    'Hat ein neues Foto hinzugefügt.',
  ],
  ntf_new_online_user: ['Şu anda çevrimiçi.', 'Is online now.', 'Ist gerade online.'],
  ntf_new_users: ['Aramıza yeni katıldı.', 'Has just joined.', 'Ist neu hier.'],
};

export const noticeKinds = Object.keys(noticeTexts) as NoticeKind[];

export const noticeSetting = (member: Member, kind: NoticeKind): NotificationSetting =>
  member.notificationSettings[kind] ?? { allow_app_open: 1, allow_app_closed: 1, allow_email: 0 };

/** Keeps a notification for whoever wants to hear of such things at all. */
export function keepNotice(world: World, kind: NoticeKind, from: Member, to: Member) {
  const { allow_app_open, allow_app_closed } = noticeSetting(to, kind);
  if (allow_app_open !== 1 && allow_app_closed !== 1) return;
  world.notifications.push({
    id: world.nextId(),
    userId: to.id,
    senderId: from.id,
    type: kind,
    at: now(),
    isShown: false,
  });
}

type Deed = 'message' | 'visit' | 'like' | 'favorite' | 'wink';

/** Tells a member at once what another one did, and keeps it among the notifications. */
export function notify(world: World, deed: Deed, from: Member, to: Member, messageText = '') {
  if (isBlocked(world, to, from)) return;
  const kind = `ntf_new_${deed}` as const;
  const isMuted = world.findLink('mute', to.id, from.id) !== undefined;
  if (!isMuted) keepNotice(world, kind, from, to);
  const isQuiet = isMuted || noticeSetting(to, kind).allow_app_open !== 1;
  if (isQuiet && deed !== 'message') return;
  const counts = countsOf(world, to);
  const event: LiveVisitorEvent = {
    menu_count_unread_message_count: counts.count_unread_messages,
    menu_count_unseen_notifications_count: counts.count_unseen_notifications,
    sender_user_id: from.id,
    // An open chat has to hear of its message all the same; the app draws no banner without a name.
    other_user_name: isQuiet ? '' : from.name,
    image: portraitUrl(to, from, 140),
    message_text_short: messageText || inLanguage(to.language, noticeTexts[kind]),
    get_profile_pointer: world.pointers.make('get_profile', to.id, from.id),
  };
  if (deed !== 'message') {
    world.publish(to, `wsm_new_${deed}`, event);
    return;
  }
  const get_message_pointer = world.pointers.make('get_message', to.id, from.id);
  world.publish(to, 'wsm_new_message', { ...event, get_message_pointer });
}
