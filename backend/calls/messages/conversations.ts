/*
 * Finds and starts conversations, adds messages and works out what one member sees of them.
 * Deleting removes no message: `deletedUpTo` holds the last deleted id per member, and the views
 * leave out everything up to it.
 */
import { type Conversation, type Member, type Message, now, type World } from '../../world/world';

export const findTalk = ({ conversations }: World, one: Member, other: Member) =>
  conversations.find(({ members }) => members.includes(one.id) && members.includes(other.id));

/**
 * Doesn't look for an existing talk, so call findTalk first; a second talk of the same pair would
 * stay hidden behind the first.
 */
export function beginTalk(world: World, one: Member, other: Member): Conversation {
  const talk: Conversation = {
    id: world.nextId(),
    members: [one.id, other.id],
    messages: [],
    archivedBy: new Set(),
    deletedUpTo: new Map(),
  };
  world.conversations.push(talk);
  return talk;
}

export function addMessage(
  world: World,
  talk: Conversation,
  sender: Member,
  receiver: Member,
  content: Partial<Message>,
): Message {
  // The content is spread last and so replaces any default, even the id or the time.
  const message: Message = {
    id: world.nextId(),
    senderId: sender.id,
    receiverId: receiver.id,
    at: now(),
    text: '',
    isRead: false,
    isSuperlike: false,
    type: 'message',
    quote: '',
    ...content,
  };
  talk.messages.push(message);
  return message;
}

/** What a member still sees of a conversation. */
export function messagesFor(viewer: Member, { messages, deletedUpTo }: Conversation): Message[] {
  // Relies on ids that grow: 57 hides 57 and below. With nothing deleted, the talk's own array is
  // returned, so callers mustn't change it.
  const deleted = deletedUpTo.get(viewer.id) ?? 0;
  return deleted ? messages.filter(({ id }) => id > deleted) : messages;
}

/** What a member has still to read in a conversation; what they deleted unread isn't waiting any more. */
export const unreadFor = (viewer: Member, talk: Conversation): Message[] =>
  messagesFor(viewer, talk).filter(({ receiverId, isRead }) => receiverId === viewer.id && !isRead);
