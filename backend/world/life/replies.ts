import { findTalk, readMessages } from '../conversations';
import { inLanguage } from '../language';
import { isBlocked, serviceAccountId } from '../members';
import { type Conversation, isLeftAlone, type Member, now, type World } from '../world';
import { answers, replies } from '../writings/openers';
import { like, write } from './acts';

function replyOf(from: Member, to: Member, talk: Conversation): string {
  if (from.id === serviceAccountId)
    return inLanguage(to.language, [
      'Mesajın bize ulaştı, teşekkürler! En geç yarın yanıtlarız.',
      'Thank you for your message! We will answer by tomorrow.',
      'Vielen Dank für Ihre Nachricht! Wir antworten spätestens morgen.',
    ]);
  const isQuestion = talk.messages.at(-1)?.text.includes('?');
  const known = (isQuestion ? answers : replies)[to.language];
  return known[(from.id + talk.messages.length) % known.length] ?? '';
}

/** A member behind whom nobody sits reads what was written to them, and writes back. */
export function letReply(world: World, writer: Member, partner: Member) {
  const talk = findTalk(world, writer, partner);
  const last = talk?.messages.at(-1);
  if (!talk) return;
  const then = (seconds: number, act: () => void) =>
    world.later(seconds, () => {
      // Only the last of several messages is answered.
      const isLast = talk.messages.at(-1) === last;
      if (!isLast || !isLeftAlone(world, partner) || isBlocked(world, writer, partner)) return;
      partner.lastActiveAt = now();
      act();
    });
  then(4, () => readMessages(world, partner, writer));
  then(8, () =>
    world.publish(writer, 'wsm_user_is_typing', {
      typing_user_id: partner.id,
      sender_user_id: partner.id,
    }),
  );
  then(14, () => write(world, partner, writer, { text: replyOf(partner, writer, talk) }));
}

/** One in four of the members behind whom nobody sits likes whoever likes them. */
export function letLikeBack(world: World, admirer: Member, liked: Member) {
  if (Math.random() > 0.25) return;
  world.later(20 + 70 * Math.random(), () => {
    const isWaiting =
      world.findLink('like', admirer.id, liked.id) && !world.findLink('like', liked.id, admirer.id);
    if (!isWaiting || !isLeftAlone(world, liked) || isBlocked(world, liked, admirer)) return;
    liked.lastActiveAt = now();
    like(world, liked, admirer);
  });
}
