import { addMessage, beginTalk, findTalk, preview } from '../conversations';
import { matchIfMutual } from '../deck';
import { minute } from '../facts/times';
import { type Member, type Message, now, type World } from '../world';
import { keepNotice, notify } from './notices';

/** What one member does to another, with everything that comes of it. */

export function visit(world: World, from: Member, to: Member) {
  if (from === to) return;
  const last = world.findLink('visit', from.id, to.id);
  if (last && now() - last.at < minute) return;
  world.link('visit', from.id, to.id);
  from.profilesVisited += 1;
  notify(world, 'visit', from, to);
}

/** Tells whether the two like each other now. */
export function like(world: World, from: Member, to: Member, isSuper = false): boolean {
  const earlier = world.findLink('like', from.id, to.id);
  const wasMatch = world.findLink('match', from.id, to.id) !== undefined;
  world.unlink('pass', from.id, to.id);
  world.link('like', from.id, to.id, { isSuper: isSuper || earlier?.isSuper === true });
  // A like and a super like of the same member are told once.
  if (!earlier) notify(world, 'like', from, to);
  const isMatch = matchIfMutual(world, from.id, to.id);
  if (isMatch && !wasMatch) {
    keepNotice(world, 'ntf_new_swipe_match', from, to);
    keepNotice(world, 'ntf_new_swipe_match', to, from);
  }
  return isMatch;
}

export function favor(world: World, from: Member, to: Member) {
  if (world.findLink('favorite', from.id, to.id)) return;
  world.link('favorite', from.id, to.id);
  notify(world, 'favorite', from, to);
}

export function wink(world: World, from: Member, to: Member) {
  world.link('wink', from.id, to.id);
  from.winksSent += 1;
  notify(world, 'wink', from, to);
}

/** A new message brings a conversation back to both inboxes. */
export function write(world: World, from: Member, to: Member, content: Partial<Message>) {
  const talk = findTalk(world, from, to) ?? beginTalk(world, from, to);
  const message = addMessage(world, talk, from, to, content);
  talk.archivedBy.clear();
  from.messagesSent += 1;
  notify(world, 'message', from, to, preview(to, message));
}
