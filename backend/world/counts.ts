/*
 * Gathers the numbers that a viewer's menus show, computing them afresh from links, conversations,
 * notifications and the deck at each call. Nothing is stored or marked as seen here, so asking
 * twice changes nothing.
 */
import type { CountsRecord } from '../../src/api/records';
import { unreadFor } from './conversations';
import { deckOf, waitingLikes } from './deck';
import { isShown } from './members';
import type { Link, LinkKind, Member, World } from './world';

export function countsOf(world: World, viewer: Member): CountsRecord {
  // The other end of a link differs by direction, so the caller passes it: the sender for visits,
  // the target for suggestions.
  const isNew = ({ isSeen }: Link, other: number) => !isSeen && isShown(world, viewer, other);
  const unseenTo = (kind: LinkKind) =>
    world.linksTo(kind, viewer.id).filter((link) => isNew(link, link.from)).length;
  const unread = world.conversations
    .filter(({ members }) => members.includes(viewer.id))
    .flatMap((talk) => unreadFor(viewer, talk));
  // In the notifications, wasShown is the record's own flag, renamed because isShown here is the
  // function that checks the sender.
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
