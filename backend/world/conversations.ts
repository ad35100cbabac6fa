import { inLanguage, type Text } from './language';
import { type Conversation, type Member, type Message, now, readRecord, type World } from './world';

export const findTalk = ({ conversations }: World, one: Member, other: Member) =>
  conversations.find(({ members }) => members.includes(one.id) && members.includes(other.id));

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
  const deleted = deletedUpTo.get(viewer.id) ?? 0;
  return deleted ? messages.filter(({ id }) => id > deleted) : messages;
}

/** What a member has still to read in a conversation; what they deleted unread isn't waiting any more. */
export const unreadFor = (viewer: Member, talk: Conversation): Message[] =>
  messagesFor(viewer, talk).filter(({ receiverId, isRead }) => receiverId === viewer.id && !isRead);

const photoText: Text = ['📷 Fotoğraf', '📷 Photo', '📷 Foto'];
export const deletedPhotoText: Text = [
  'Bu fotoğraf silindi.',
  'This photo was deleted.',
  'Dieses Foto wurde gelöscht.',
];

/** What an inbox and a banner show of a message. */
export function preview(viewer: Member, { type, text, picture }: Message): string {
  if (type === 'photo')
    return inLanguage(viewer.language, picture?.isActive ? photoText : deletedPhotoText);
  return text.length > 60 ? `${text.slice(0, 60).trimEnd()}…` : text;
}

/** What a member wrote to another about their profile, by the keys that the app gives its lines. */
export function quotedLines(world: World, writer: Member, other: Member): Set<unknown> {
  const quotes = findTalk(world, writer, other)?.messages.filter(
    ({ senderId, quote }) => senderId === writer.id && quote !== '',
  );
  return new Set(quotes?.map(({ quote }) => readRecord(quote).quotedTitleKeyword));
}

/** Opens a conversation: what waited to be read is read, and its writer hears of it. */
export function readMessages(world: World, reader: Member, writer: Member) {
  const talk = findTalk(world, reader, writer);
  const unread = talk ? unreadFor(reader, talk) : [];
  for (const message of unread) message.isRead = true;
  if (unread.length > 0) world.publish(writer, 'wsm_read_message', { read_user_id: reader.id });
}
