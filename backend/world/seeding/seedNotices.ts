/*
 * Derives notifications from the links and conversations already in the world, so both have to be
 * seeded before. Entries are first collected in any order, then sorted by time and numbered.
 */
import { minute } from '../facts/times';
import { finishedMembers } from '../members';
import { type LinkKind, type NoticeKind, now, type World } from '../world';

const day = 24 * 60 * minute;

const linkNotices: [kind: LinkKind, type: NoticeKind][] = [
  ['visit', 'ntf_new_visit'],
  ['wink', 'ntf_new_wink'],
  ['favorite', 'ntf_new_favorite'],
  ['like', 'ntf_new_like'],
];

/** What the service itself told of lately, about whom it had suggested before. */
const serviceNotices: NoticeKind[] = [
  'ntf_new_match',
  'ntf_suggested_user',
  'ntf_new_picture',
  'ntf_new_online_user',
  'ntf_new_swipe_candidates',
  'ntf_new_swipe_likes_waiting',
  'ntf_new_users',
  'ntf_read_message',
];

/** Everybody has notifications of every kind. */
export function seedNotices(world: World) {
  const add = (
    type: NoticeKind,
    userId: number,
    senderId: number,
    { at, isSeen }: { at: number; isSeen: boolean },
  ) => world.notifications.push({ id: 0, userId, senderId, type, at, isShown: isSeen });

  for (const { id } of finishedMembers(world)) {
    for (const [kind, type] of linkNotices)
      for (const link of world.linksTo(kind, id)) add(type, id, link.from, link);
    // A match is stored in both directions, so reading those that start from a member tells each
    // side once.
    for (const link of world.linksFrom('match', id)) add('ntf_new_swipe_match', id, link.to, link);
    // Pairs the newest suggestions with the service notices, one a day from 1.5 to 8.5 days ago;
    // suggestions beyond the eighth give none.
    world.linksFrom('suggestion', id).forEach(({ to }, index) => {
      const type = serviceNotices[index];
      if (type) add(type, id, to, { at: now() - (index + 1.5) * day, isSeen: true });
    });
  }
  for (const { messages } of world.conversations) {
    const last = messages.at(-1);
    if (last)
      add('ntf_new_message', last.receiverId, last.senderId, { at: last.at, isSeen: last.isRead });
  }
  // Sorting has to precede numbering, so that a later notification gets a higher id; until then
  // all have 0.
  world.notifications.sort((one, other) => one.at - other.at);
  for (const notification of world.notifications) notification.id = world.nextId();
}
