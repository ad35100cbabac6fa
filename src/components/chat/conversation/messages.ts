import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import type { ThreadMessage } from '@/api/records';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { GetUserId } from '@/store/session';
import type { QuoteObject } from '../QuoteObject';
import { receivedQuote } from './receivedQuote';

export const EBubbleMessageType = { quote: 'quote', photo: 'photo', message: 'message' } as const;
export type EBubbleMessageType = (typeof EBubbleMessageType)[keyof typeof EBubbleMessageType];

/** One message as the chat shows it; lists of them have the newest first. */
export type ChatBubbleMessage = {
  /** The server's id; the time of sending for a message that the server hasn't confirmed. */
  _id: number;
  /** Who sent it. */
  user: { _id: number; name: string; avatar: string };
  createdAt: Date;
  text: string;
  /** The receiver hasn't read it. */
  isUnread: boolean;
  isPending: boolean;
  /** Its photo was deleted. */
  isDeleted: boolean;
  quote: QuoteObject | null;
  type: EBubbleMessageType;
  isSuperLike: boolean;
  image?: string;
  /** What names an own photo to the server when it is to go. */
  deleteMessage?: {
    receiver_user_id: number;
    conversation_message_id: number;
    conversation_id: number;
    pictures_in_message_id: number;
  };
};

/** Stops a record that could not be drawn. */
function textOf(value: unknown, field: string): string {
  if (typeof value !== 'string') throw new TypeError(`${field} is no text`);
  return value;
}

function photoPart(item: ThreadMessage): Partial<ChatBubbleMessage> {
  const { picture_details: details } = item;
  if (!details) throw new TypeError('picture_details are missing');
  const type = EBubbleMessageType.photo;
  if (details.isactive === 0) {
    const text = textOf(details.message_deleted_text, 'message_deleted_text');
    return { type, text, isDeleted: true };
  }
  const image = textOf(details.picture_url, 'picture_url');
  if (item.user_id === GetUserId()) return { type, image };
  const deleteMessage = {
    receiver_user_id: item.user_id,
    conversation_message_id: item.conversation_message_id,
    conversation_id: item.conversation_id,
    pictures_in_message_id: Number.parseInt(String(details.pictures_in_message_id), 10),
  };
  return { type, image, deleteMessage };
}

function bubbleOf(item: ThreadMessage): ChatBubbleMessage {
  const createdAt = new Date(item.timestamp.label_unix_timestamp * 1000);
  if (Number.isNaN(createdAt.getTime())) throw new TypeError('label_unix_timestamp is no time');
  if (Number.isNaN(item.conversation_message_id + item.sender_info.user_id))
    throw new TypeError('an id is missing');
  return {
    _id: item.conversation_message_id,
    user: {
      _id: item.sender_info.user_id,
      name: item.sender_info.name,
      avatar: item.sender_info.profile_picture_url_retina,
    },
    createdAt,
    // Photos may come without a text.
    text: textOf(item.message_text ?? '', 'message_text'),
    isUnread: item.is_unread,
    isPending: false,
    isDeleted: false,
    quote: null,
    type: EBubbleMessageType.message,
    isSuperLike: item.is_superlike,
    ...(item.type === 'quote' && {
      type: EBubbleMessageType.quote,
      quote: receivedQuote(item),
    }),
    ...(item.type === 'photo' && photoPart(item)),
  };
}

const reported = new Set<unknown>();

/** Each unreadable message is reported once in a run: by its id and type, never with what was written. */
function reportUnreadable(unreadable: { error: unknown; item?: Partial<ThreadMessage> }[]): void {
  const fresh = unreadable.filter(({ item }) => !reported.has(item?.conversation_message_id));
  if (fresh.length === 0) return;
  for (const { item } of fresh) reported.add(item?.conversation_message_id);
  ErrorSystemShowErrorWithErrorCode(EAppErrorID.CHAT_MESSAGE_FORMATTER);
  notifyBugsnagAboutError(
    fresh[0]?.error,
    'chatCompMessageFormatterPhotoPart',
    fresh.map(({ item }) => ({
      conversation_message_id: item?.conversation_message_id,
      type: item?.type,
    })),
  );
}

/** Turns the server's thread, oldest first, into the chat's list; what can't be read is left out. */
export function messageFormatterForChatList(items: ThreadMessage[]): ChatBubbleMessage[] {
  const unreadable: Parameters<typeof reportUnreadable>[0] = [];
  const list = items.flatMap((item) => {
    try {
      return [bubbleOf(item)];
    } catch (error) {
      unreadable.push({ error, item: item ?? undefined });
      return [];
    }
  });
  reportUnreadable(unreadable);
  return list.reverse();
}

export function removeDuplicatedMessagesFromList(list: ChatBubbleMessage[]): ChatBubbleMessage[] {
  const seen = new Set<unknown>();
  return list.filter(({ _id }) => !seen.has(_id) && seen.add(_id));
}

/**
 * The list after a reload: the fresh messages, and behind them only what is older than all of them. A
 * message that the answer should hold and doesn't has been deleted.
 */
export function mergeFreshMessages(
  shown: ChatBubbleMessage[],
  fresh: ChatBubbleMessage[],
): ChatBubbleMessage[] {
  const oldest = fresh.at(-1);
  if (!oldest) return [];
  const older = shown.filter(({ createdAt }) => createdAt < oldest.createdAt);
  return removeDuplicatedMessagesFromList([...fresh, ...older]);
}
