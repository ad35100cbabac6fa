import { twoDigits } from '@/components/user-interface/timeParts';
import type { ChatBubbleMessage } from './messages';

/** At the ends of the list the neighbour is an empty record. */
export type Neighbour = Partial<ChatBubbleMessage>;

const longestPause = 300_000;
const isSameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();
const showsPhoto = ({ isDeleted, image }: ChatBubbleMessage) => !isDeleted && Boolean(image);

/** Messages that one member writes in one go stand together, with one time below the last of them. */
export function ChatBubbleAdjacentConnectionDecider(
  current: ChatBubbleMessage,
  next: Neighbour = {},
  _previous: Neighbour = {},
): { connectWithNextMessage: boolean } {
  const connectWithNextMessage =
    next.createdAt !== undefined &&
    next.user?._id === current.user._id &&
    isSameDay(current.createdAt, next.createdAt) &&
    next.createdAt.getTime() - longestPause <= current.createdAt.getTime() &&
    !showsPhoto(current);
  return { connectWithNextMessage };
}

/** The local time as "9:05". */
export function GenerateTimeStringFromCreatedAt(message?: Pick<ChatBubbleMessage, 'createdAt'>) {
  if (!message) return '';
  const { createdAt } = message;
  return `${createdAt.getHours()}:${twoDigits(createdAt.getMinutes())}`;
}

type DayWords = { locale: string; today: string; yesterday: string };
const turkish: DayWords = { locale: 'tr-TR', today: 'Bugün', yesterday: 'Dün' };
const dayWords = new Map<string, DayWords>([
  ['english', { locale: 'en-US', today: 'Today', yesterday: 'Yesterday' }],
  ['german', { locale: 'de-DE', today: 'Heute', yesterday: 'Gestern' }],
]);

/** The heading of a day's messages; `language` as the session names it. */
export function dayLabel(day: Date, language: string, now = new Date()): string {
  const { locale, today, yesterday } = dayWords.get(language) ?? turkish;
  if (isSameDay(day, now)) return today;
  if (isSameDay(day, new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1))) {
    return yesterday;
  }
  const year = day.getFullYear() === now.getFullYear() ? undefined : 'numeric';
  return day.toLocaleDateString(locale, { day: 'numeric', month: 'long', year });
}

export type ThreadRow =
  | { kind: 'day'; key: string; day: Date }
  | {
      kind: 'message';
      key: string;
      message: ChatBubbleMessage;
      next: Neighbour;
      previous: Neighbour;
    }
  | { kind: 'typing'; key: string }
  /** The list opens at the top of its last row; below a long message that has to be another one. */
  | { kind: 'end'; key: string };

const noNeighbour: Neighbour = {};

/** It may be taller than the window. Elsewhere the list guesses the height of rows by the last message. */
function isLong({ text, quote }: ChatBubbleMessage): boolean {
  const words = `${quote?.GetQuotedText ?? ''}\n${text}`;
  return words.length > 300 || words.split('\n').length > 10;
}

/** What the list draws, oldest first, from the messages, newest first. */
export function threadRows(messages: ChatBubbleMessage[], isOtherTyping: boolean): ThreadRow[] {
  const rows: ThreadRow[] = [];
  let lastDay: Date | undefined;
  for (let index = messages.length - 1; index >= 0; index -= 1) {
    const message = messages[index];
    if (!message) continue;
    const { createdAt } = message;
    // A phone whose clock is late must not open a day that is over.
    if (!lastDay || (createdAt > lastDay && !isSameDay(createdAt, lastDay))) {
      lastDay = createdAt;
      rows.push({ kind: 'day', key: createdAt.toDateString(), day: createdAt });
    }
    rows.push({
      kind: 'message',
      key: String(message._id),
      message,
      next: messages[index - 1] ?? noNeighbour,
      previous: messages[index + 1] ?? noNeighbour,
    });
  }
  if (isOtherTyping) rows.push({ kind: 'typing', key: 'typing' });
  if (messages[0] && isLong(messages[0])) rows.push({ kind: 'end', key: 'end' });
  return rows;
}
