import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { createListeners } from '@/platform/listeners';
import { secureStorage } from '@/platform/storage/secureStorage';
import { GetUserId, GetUserName } from '@/store/session';
import { store } from '@/store/store';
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

/** Where something is written: the id of the member it is for, or the name of a field outside the chats. */
type Place = number | string;

/** What the member has written in one place and the server doesn't hold yet. */
type Outgoing = {
  draft: string;
  /** Messages that failed, oldest first: the draft begins with their texts, unless the member has changed them. */
  returned: readonly PendingMessage[];
  /** Oldest first. */
  pending: readonly PendingMessage[];
};

const nothing: Outgoing = { draft: '', returned: [], pending: [] };
const storageKey = 'chatDrafts';
const writePause = 300;

/** The logged-in member, to whom all entries belong. */
let owner = 0;
const entries = new Map<Place, Outgoing>();
const listeners = createListeners();

const entryOf = (place: Place) => entries.get(place) ?? nothing;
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

// What is kept over a restart: in the device's encrypted storage, as long as the login

/** Writes and removals one after another, so that the last one holds. */
let storing: Promise<unknown> = Promise.resolve();
const inTurn = (run: () => Promise<unknown>) => {
  storing = storing.then(run).catch(() => {});
  return storing;
};
let writeTimer: ReturnType<typeof setTimeout> | undefined;

type KeptMessage = Pick<PendingMessage, 'text' | 'sentAfter' | 'isLost' | 'requestId'> & {
  quote?: string;
};
type Kept = { draft: string; returned: KeptMessage[] };
type KeptDrafts = Record<string, Kept>;

/** A message still on its way counts as failed: nobody else may hold it. */
function keptDrafts(): KeptDrafts {
  const drafts = [...entries].map(([id, entry]) => {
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
    return [id, { draft, returned: messages }] as const;
  });
  return Object.fromEntries(drafts.filter(([, { draft }]) => draft.trim() !== ''));
}

function write() {
  clearTimeout(writeTimer);
  writeTimer = undefined;
  const drafts = keptDrafts();
  const text = Object.keys(drafts).length > 0 ? JSON.stringify({ owner, drafts }) : undefined;
  void inTurn(() =>
    text === undefined ? secureStorage.remove(storageKey) : secureStorage.set(storageKey, text),
  );
}

function writeSoon() {
  writeTimer ??= setTimeout(write, writePause);
}

// An app that is left, or a page that is loaded again, may never come to it.
AppState.addEventListener('change', (state) => {
  if (state !== 'active' && writeTimer !== undefined) write();
});

/**
 * What members were writing when their login ended, by member: a server may end it in the middle of a word. It
 * waits for the same member's next login, in the app's memory alone, so that the phone keeps nothing of them.
 */
export const interruptedDrafts = new Map<number, KeptDrafts>();

/** What the phone keeps for the logged-in member; what somebody else has left there goes. */
async function storedDrafts(reader: number): Promise<KeptDrafts | undefined> {
  const kept: unknown = JSON.parse((await secureStorage.get(storageKey)) ?? 'null');
  if (typeof kept !== 'object' || kept === null || owner !== reader) return undefined;
  const { owner: writer, drafts } = kept as { owner?: unknown; drafts?: KeptDrafts };
  if (writer === reader) return drafts;
  await secureStorage.remove(storageKey);
  return undefined;
}

async function restore(reader: number) {
  const stored = await storedDrafts(reader).catch(() => undefined);
  if (owner !== reader) return;
  const drafts = stored ?? interruptedDrafts.get(reader) ?? {};
  interruptedDrafts.delete(reader);
  for (const [name, { draft, returned }] of Object.entries(drafts)) {
    const place = /^\d+$/.test(name) ? Number(name) : name;
    const messages = returned.map(({ quote, ...message }) =>
      newMessage({ ...message, quote: quote === undefined ? null : new QuoteObject(quote) }),
    );
    change(place, { returned: messages, draft: joined(draft, draftTo(place)) });
  }
}

function change(place: Place, changes: Partial<Outgoing>) {
  const entry = { ...entryOf(place), ...changes };
  // A quote may come back without a text, and may have arrived all the same.
  const isDone = !untouched(entry).some(({ isLost }) => isLost);
  if (entry.draft === '' && entry.pending.length === 0 && isDone) entries.delete(place);
  else entries.set(place, entry);
  listeners.tell();
  writeSoon();
}

/** Nobody but the member who wrote it sees any of it, and nothing outlives the login in the device's storage. */
function followOwner() {
  const userId = GetUserId();
  if (userId === owner) return;
  if (owner > 0) interruptedDrafts.set(owner, keptDrafts());
  owner = userId;
  entries.clear();
  clearTimeout(writeTimer);
  writeTimer = undefined;
  listeners.tell();
  void inTurn(() => (userId > 0 ? restore(userId) : secureStorage.remove(storageKey)));
}
followOwner();
store.subscribe(followOwner);

// The composer, and the other fields whose texts it would hurt to lose

export const draftTo = (place: Place): string => entryOf(place).draft;
export const changeDraft = (place: Place, draft: string): void => change(place, { draft });

/** A text that the server has taken goes; what was typed since stays. */
export function draftArrived(place: Place, text: string): void {
  if (draftTo(place) === text) changeDraft(place, '');
}

/** The text of this place: what was typed, and what came back. */
export const useDraft = (place: Place): string =>
  useSyncExternalStore(listeners.add, () => draftTo(place));

// The messages between the composer and the server

export const pendingTo = (otherUserId: number): readonly PendingMessage[] =>
  entryOf(otherUserId).pending;
export const usePending = (otherUserId: number): readonly PendingMessage[] =>
  useSyncExternalStore(listeners.add, () => pendingTo(otherUserId));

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

/**
 * Takes a message that was written elsewhere than in the composer into the chat. `earlier` names one that came
 * back from there and is tried again, with whatever text it has now.
 */
export function queueMessage(otherUserId: number, written: Written, earlier = 0): PendingMessage {
  const entry = entryOf(otherUserId);
  const before = untouched(entry).find(({ _id }) => _id === earlier);
  const returned = untouched(entry).filter((message) => message !== before);
  const isSame = before?.text === written.text;
  const sameRequest = { isLost: before?.isLost, requestId: before?.requestId };
  const message = newMessage({ ...written, ...(isSame && sameRequest) });
  const draft = joined(textOf(returned), typedBehind(entry));
  change(otherUserId, { draft, returned, pending: [...entry.pending, message] });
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
  change(otherUserId, { pending, ...withReturned(entry, entry.pending.filter(isMeant)) });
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
