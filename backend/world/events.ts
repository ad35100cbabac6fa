/*
 * Records what one member did to another and tells the other over the live channel. notify stores
 * a notification, lets countsOf work out the fresh menu numbers and publishes them with the
 * sender's name, picture and pointers. The texts are picked in the recipient's language.
 */
import type { CountsRecord, LiveVisitorEvent } from '../../src/api/records';
import { deckOf, waitingLikes } from '../calls/encounters/deck';
import { unreadFor } from '../calls/messages/conversations';
import { inLanguage, type Text } from './language';
import { isBlocked, isShown, portraitUrl } from './members';
import { type Link, type LinkKind, type Member, now, type World } from './world';

/** Shown under the name of the one who did it. */
export const notificationTexts: Record<string, Text> = {
  ntf_new_message: ['Sana mesaj gönderdi.', 'Sent you a message.', 'Hat Ihnen geschrieben.'],
  ntf_new_visit: ['Profilini ziyaret etti.', 'Visited your profile.', 'Hat Ihr Profil besucht.'],
  ntf_new_like: ['Seni beğendi.', 'Likes you.', 'Findet Sie sympathisch.'],
  ntf_new_favorite: [
    'Seni favorilerine ekledi.',
    'Added you to their favorites.',
    'Hat Sie zu den Favoriten hinzugefügt.',
  ],
  ntf_new_wink: ['Sana göz kırptı.', 'Winked at you.', 'Hat Ihnen zugezwinkert.'],
};

export function countsOf(world: World, viewer: Member): CountsRecord {
  // Skips links to members who aren't shown to the viewer, so the number matches people whom the
  // viewer can find.
  const isNew = ({ isSeen }: Link, other: number) => !isSeen && isShown(world, viewer, other);
  const unseenTo = (kind: LinkKind) =>
    world.linksTo(kind, viewer.id).filter((link) => isNew(link, link.from)).length;
  const unread = world.conversations
    .filter(({ members }) => members.includes(viewer.id))
    .flatMap((talk) => unreadFor(viewer, talk));
  return {
    count_unread_messages: unread.length,
    count_all_unseen_matches: world
      .linksFrom('suggestion', viewer.id)
      .filter((link) => isNew(link, link.to)).length,
    count_new_profile_visitors: unseenTo('visit'),
    count_notseen_favoredby: unseenTo('favorite'),
    count_unseen_winks: unseenTo('wink'),
    count_unseen_notifications: world.notifications.filter(
      ({ userId, senderId, isShown: wasShown }) =>
        userId === viewer.id && !wasShown && isShown(world, viewer, senderId),
    ).length,
    count_unseen_swipe_likes: waitingLikes(world, viewer).filter(({ isSeen }) => !isSeen).length,
    count_swipe_candidates: deckOf(world, viewer).length,
  };
}

/**
 * The words become part of two names: 'wink' gives the notification type ntf_new_wink and the
 * event wsm_new_wink. A new kind therefore also needs an entry in notificationTexts, or its line
 * would be empty.
 */
type Kind = 'message' | 'visit' | 'like' | 'favorite' | 'wink';

/** Tells a member at once what another one did, and keeps it among the notifications. */
export function notify(world: World, kind: Kind, from: Member, to: Member, messageText = '') {
  // Leaves before anything is stored, so a blocked act adds no notification, changes no count and
  // sends no event.
  if (isBlocked(world, to, from)) return;
  const type = `ntf_new_${kind}`;
  world.notifications.push({
    id: world.nextId(),
    userId: to.id,
    senderId: from.id,
    type,
    at: now(),
    isShown: false,
  });
  // Counted after the push, so that the numbers sent along already include this notification.
  const counts = countsOf(world, to);
  // A given message text goes out as it is; an empty one falls back to the text of the type, so a
  // wink reads 'Winked at you.' for an English reader.
  const event: LiveVisitorEvent = {
    menu_count_unread_message_count: counts.count_unread_messages,
    menu_count_unseen_notifications_count: counts.count_unseen_notifications,
    sender_user_id: from.id,
    other_user_name: from.name,
    image: portraitUrl(to, from, 140),
    message_text_short:
      messageText || inLanguage(to.language, notificationTexts[type] ?? ['', '', '']),
    get_profile_pointer: world.pointers.make('get_profile', to.id, from.id),
  };
  if (kind !== 'message') {
    world.publish(to, `wsm_new_${kind}`, event);
    return;
  }
  // Only a message leads to a conversation, so only this event carries the second pointer.
  const get_message_pointer = world.pointers.make('get_message', to.id, from.id);
  world.publish(to, 'wsm_new_message', { ...event, get_message_pointer });
}
