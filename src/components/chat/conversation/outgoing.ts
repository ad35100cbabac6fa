import { useSyncExternalStore } from 'react';
import * as drafts from '@/member/drafts';
import { GetUserId, GetUserName } from '@/store/session';
import { QuoteObject } from '../QuoteObject';
import { type ChatBubbleMessage, EBubbleMessageType } from './messages';

/** Stands in the chat before the server's thread holds it; pending until the server has taken it. */
export type PendingMessage = ChatBubbleMessage & {
  /** The newest message of the thread when it was written; its copy on the server is newer than that. */
  sentAfter?: number;
  /** It has left the phone, so that a thread may hold it from now on. */
  hasLeft?: boolean;
  /** It was sent and no answer came: only the thread can tell whether the server holds it. */
  isLost?: boolean;
  /**
   * It was sent under this id, and the server hasn't said what it did with it: a slow one may take it even now.
   * Sent again under the same id it counts once.
   */
  requestId?: string;
};

/** What the member has written to another one and the server doesn't hold yet. */
type Outgoing = {
  draft: string;
  /** Messages that failed, oldest first: the draft begins with their texts, unless the member has changed them. */
  returned: readonly PendingMessage[];
  /** When the last of them came back, in milliseconds. */
  returnedAt?: number;
  /** Oldest first. */
  pending: readonly PendingMessage[];
};

const nothing: Outgoing = { draft: '', returned: [], pending: [] };

/** By the id of the member it is for. */
const entries = new Map<number, Outgoing>();

const entryOf = (otherUserId: number) => entries.get(otherUserId) ?? nothing;
const joined = (...texts: string[]) => texts.filter((text) => text !== '').join('\n');

const textOf = (messages: readonly PendingMessage[]) => joined(...messages.map(({ text }) => text));

/** The returned messages that the draft still begins with. What was changed and changed back counts again. */
const untouched = ({ draft, returned }: Outgoing): readonly PendingMessage[] =>
  `${draft}\n`.startsWith(`${textOf(returned)}\n`) ? returned : [];

function typedBehind(entry: Outgoing): string {
  const before = textOf(untouched(entry));
  return before === '' ? entry.draft : entry.draft.slice(before.length + 1);
}

/** Failed texts go before what was typed since, and behind texts that had failed before them. */
function withReturned(entry: Outgoing, failed: readonly PendingMessage[]) {
  const returned = [...untouched(entry), ...failed];
  return { returned, draft: joined(textOf(returned), typedBehind(entry)) };
}

// What outlives the app waits with the other drafts

type KeptMessage = Pick<PendingMessage, 'text' | 'sentAfter' | 'isLost' | 'requestId'> & {
  quote?: string;
};
type Kept = { draft: string; returned: KeptMessage[] };
const placeOf = (otherUserId: number) => `chat ${otherUserId}`;

/** A message still on its way counts as failed: nobody else may hold it. */
function keptText(entry: Outgoing): string {
  const unsent = entry.pending.filter(({ isPending }) => isPending);
  const onTheirWay = unsent.map((message) => ({ ...message, isLost: true }));
  const { draft, returned } = withReturned(entry, onTheirWay);
  const messages = returned.map(({ text, sentAfter, isLost, requestId, quote }) => ({
    text,
    sentAfter,
    isLost,
    requestId,
    quote: quote?.GetJson,
  }));
  return draft.trim() === '' ? '' : JSON.stringify({ draft, returned: messages });
}

function change(otherUserId: number, changes: Partial<Outgoing>) {
  const entry = { ...entryOf(otherUserId), ...changes };
  // A quote may come back without a text, and may have arrived all the same.
  const isDone = !untouched(entry).some(({ isLost }) => isLost);
  if (entry.draft === '' && entry.pending.length === 0 && isDone) entries.delete(otherUserId);
  else entries.set(otherUserId, entry);
  drafts.changeDraft(placeOf(otherUserId), keptText(entry));
}

// The composer

export const draftTo = (otherUserId: number): string => entryOf(otherUserId).draft;
export const changeDraft = (otherUserId: number, draft: string): void =>
  change(otherUserId, { draft });

/** So long after a message has come back, what is typed was begun without an eye on it. */
const surprise = 2_000;

/** Takes what the member types. The next message never grows together with one that comes back right before it. */
export function typeOn(otherUserId: number, typed: string): void {
  const entry = entryOf(otherUserId);
  const before = textOf(untouched(entry));
  const behind = typed.startsWith(before) ? typed.slice(before.length) : '';
  const isSurprised = before !== '' && Date.now() - (entry.returnedAt ?? 0) < surprise;
  if (!isSurprised || behind === '' || behind.startsWith('\n')) changeDraft(otherUserId, typed);
  // A phone may send the next letter before it has the line break.
  else change(otherUserId, { draft: joined(before, behind), returnedAt: Date.now() });
}

/** What was typed, and what came back. */
export const useDraft = (otherUserId: number): string =>
  useSyncExternalStore(drafts.onDraftChange, () => draftTo(otherUserId));

// The messages between the composer and the server

export const pendingTo = (otherUserId: number): readonly PendingMessage[] =>
  entryOf(otherUserId).pending;
export const usePending = (otherUserId: number): readonly PendingMessage[] =>
  useSyncExternalStore(drafts.onDraftChange, () => pendingTo(otherUserId));

/** Whether only the thread can tell what became of a message. */
export function hasLost(otherUserId: number): boolean {
  const entry = entryOf(otherUserId);
  return [...untouched(entry), ...entry.pending].some(({ isLost }) => isLost);
}

let lastId = 0;
type Written = Pick<PendingMessage, 'text'> & Partial<PendingMessage>;

function newMessage({ quote = null, ...written }: Written): PendingMessage {
  // Two sends within a millisecond are two messages.
  lastId = Math.max(Date.now(), lastId + 1);
  return {
    user: { _id: GetUserId(), name: GetUserName(), avatar: '' },
    isUnread: true,
    isPending: true,
    isDeleted: false,
    type: quote ? EBubbleMessageType.quote : EBubbleMessageType.message,
    isSuperLike: false,
    ...written,
    quote,
    _id: lastId,
    createdAt: new Date(lastId),
  };
}

function takeInDrafts() {
  entries.clear();
  for (const [place, { text }] of drafts.allDrafts()) {
    const [kind, id] = place.split(' ');
    if (kind !== 'chat') continue;
    const { draft, returned }: Kept = JSON.parse(text);
    const messages = returned.map(({ quote, ...message }) =>
      newMessage({ ...message, quote: quote === undefined ? null : new QuoteObject(quote) }),
    );
    entries.set(Number(id), { draft, returned: messages, pending: [] });
  }
}
takeInDrafts();
drafts.onNewDrafts(takeInDrafts);

/**
 * Takes the composer's text into the chat, where it waits to be sent. Messages that came back and may have
 * arrived all the same go as they went before, so that each can be found in the thread.
 */
export function queueDraft(otherUserId: number, text: string, sentAfter?: number) {
  const entry = entryOf(otherUserId);
  const returned = untouched(entry);
  const isUncertain = returned.some(mayArrive);
  const typed = isUncertain ? typedBehind(entry).trim() : text;
  const messages = [
    ...(isUncertain ? returned : []).map(newMessage),
    ...(typed === '' ? [] : [newMessage({ text: typed, sentAfter })]),
  ];
  change(otherUserId, { draft: '', returned: [], pending: [...entry.pending, ...messages] });
  return messages;
}

/** Takes a message that came back out of the composer again, and gives it as it is by now. */
export function withdraw(otherUserId: number, id: number): PendingMessage | undefined {
  const entry = entryOf(otherUserId);
  const message = untouched(entry).find(({ _id }) => _id === id);
  if (!message) return undefined;
  const returned = untouched(entry).filter((other) => other !== message);
  change(otherUserId, { returned, draft: joined(textOf(returned), typedBehind(entry)) });
  return message;
}

/**
 * Takes a message that was written elsewhere than in the composer into the chat. `earlier` came back from there
 * and is tried again, with whatever text it has now.
 */
export function queueMessage(
  otherUserId: number,
  written: Written,
  earlier?: PendingMessage,
): PendingMessage {
  const before = earlier && (withdraw(otherUserId, earlier._id) ?? earlier);
  const isSame = before?.text === written.text;
  const sameRequest = { isLost: before?.isLost, requestId: before?.requestId };
  const message = newMessage({ ...written, ...(isSame && sameRequest) });
  change(otherUserId, { pending: [...pendingTo(otherUserId), message] });
  return message;
}

/** Changes a message that still waits; does nothing when a thread has shown it meanwhile. */
export function changePending(
  otherUserId: number,
  id: number,
  changes: Partial<PendingMessage>,
): void {
  const pending = pendingTo(otherUserId).map((message) =>
    message._id === id ? { ...message, ...changes } : message,
  );
  change(otherUserId, { pending });
}

/** Puts a message that failed back into the composer of its member. */
export function returnToComposer(otherUserId: number, id: number): void {
  const entry = entryOf(otherUserId);
  const isMeant = ({ _id }: PendingMessage) => _id === id;
  const pending = entry.pending.filter((message) => !isMeant(message));
  const changes = withReturned(entry, entry.pending.filter(isMeant));
  change(otherUserId, { pending, ...changes, returnedAt: Date.now() });
}

// What a thread tells about them

/** The messages of which a thread that is asked for from now on tells whether the server holds them. */
export function decidable(otherUserId: number): ReadonlySet<number> {
  const { returned, pending } = entryOf(otherUserId);
  const known = [...returned, ...pending].filter(({ isPending, isLost }) => !isPending || isLost);
  return new Set(known.map(({ _id }) => _id));
}

/** The server may hold it already, or take it still. */
const mayArrive = ({ isLost, requestId }: PendingMessage) => isLost || requestId !== undefined;

const isCopy = (server: ChatBubbleMessage, own: PendingMessage) =>
  server.user._id === own.user._id &&
  server.text === own.text &&
  server.type === own.type &&
  server.quote?.GetJson === own.quote?.GetJson;

/**
 * What a fresh thread leaves of sent messages: one that it holds goes, although the send's own answer may
 * still be on its way; so does one that the server has taken. A lost one that it should hold and doesn't has
 * never arrived.
 */
function notInThread(
  sent: readonly PendingMessage[],
  fresh: readonly ChatBubbleMessage[],
  decided: ReadonlySet<number>,
): PendingMessage[] {
  const thread = [...fresh].reverse();
  const copies: ChatBubbleMessage[] = [];
  const placeAfter = (id?: number) => {
    if (id === undefined) return 0;
    const place = thread.findIndex(({ _id }) => _id === id);
    return place < 0 ? thread.length : place + 1;
  };
  const missing = sent.filter((message) => {
    const copy = thread
      .slice(placeAfter(message.sentAfter))
      .find((candidate) => isCopy(candidate, message) && !copies.includes(candidate));
    if (copy) copies.push(copy);
    return !copy;
  });
  return missing.flatMap((message) => {
    if (!message.isPending && decided.has(message._id)) return [];
    // The copy of a message with the same text is none of this one, now and later.
    const { _id: sentAfter = message.sentAfter } =
      copies.findLast((copy) => isCopy(copy, message)) ?? {};
    const isLost = message.isLost && !decided.has(message._id);
    return [{ ...message, sentAfter, isLost }];
  });
}

/**
 * Takes a fresh thread into account; `decided` is from the moment when it was asked for. A returned text that
 * the thread holds leaves the composer, or it would be sent twice.
 */
export function settlePending(
  otherUserId: number,
  fresh: readonly ChatBubbleMessage[],
  decided: ReadonlySet<number>,
): void {
  const entry = entryOf(otherUserId);
  const sent = [
    ...entry.returned.filter(mayArrive),
    ...entry.pending.filter((message) => message.hasLeft || mayArrive(message)),
  ];
  if (sent.length === 0) return;
  const missing = new Map(notInThread(sent, fresh, decided).map((left) => [left._id, left]));
  const leftOf = (messages: readonly PendingMessage[]) =>
    messages.flatMap((message) =>
      sent.includes(message) ? (missing.get(message._id) ?? []) : message,
    );
  const returned = leftOf(entry.returned);
  const hasArrived = untouched(entry).length > returned.length;
  const draft = hasArrived ? joined(textOf(returned), typedBehind(entry)) : entry.draft;
  change(otherUserId, { pending: leftOf(entry.pending), returned, draft });
}
