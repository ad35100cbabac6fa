import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { api } from '@/api/api';
import { secureStorage } from '@/platform/storage/secureStorage';
import { GetUserId, GetUserName } from '@/store/session';
import { store } from '@/store/store';
import { type ChatBubbleMessage, EBubbleMessageType } from './messages';

/** Stands in the chat before the server's thread holds it; pending until the server has taken it. */
export type PendingMessage = ChatBubbleMessage & {
  /** The newest message of the thread when it was written; its copy on the server is newer than that. */
  sentAfter?: number;
};

/** What the member has written to one other member and the server doesn't hold yet. */
type Outgoing = {
  draft: string;
  /**
   * Messages that failed, oldest first: the draft begins with their texts. The server may hold one all the
   * same, when only its answer was lost.
   */
  returned: readonly PendingMessage[];
  /** Oldest first. */
  pending: readonly PendingMessage[];
};

const nothing: Outgoing = { draft: '', returned: [], pending: [] };
const storageKey = 'chatDrafts';
const writePause = 300;

/** The logged-in member, to whom all entries belong. */
let owner = 0;
const entries = new Map<number, Outgoing>();
const listeners = new Set<() => void>();

const entryOf = (otherUserId: number) => entries.get(otherUserId) ?? nothing;
const joined = (...texts: string[]) => texts.filter((text) => text !== '').join('\n');

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const textOf = (messages: readonly PendingMessage[]) => joined(...messages.map(({ text }) => text));

const typedBehind = ({ draft, returned }: Outgoing) =>
  draft.slice(textOf(returned).length).replace(/^\n/, '');

/** Failed texts go before what was typed since, and behind texts that had failed before them. */
function withReturned(entry: Outgoing, failed: readonly PendingMessage[]) {
  const returned = [...entry.returned, ...failed];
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

type Kept = { draft: string; returned: Pick<PendingMessage, 'text' | 'sentAfter'>[] };

/** A message still on its way counts as failed: nobody else may hold it. */
function keptDrafts(): Record<string, Kept> {
  const drafts = [...entries].map(([id, entry]) => {
    const unsent = entry.pending.filter(({ isPending }) => isPending);
    const { draft, returned } = withReturned(entry, unsent);
    const messages = returned.map(({ text, sentAfter }) => ({ text, sentAfter }));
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

async function restore() {
  const reader = owner;
  const kept: unknown = JSON.parse((await secureStorage.get(storageKey)) ?? 'null');
  if (typeof kept !== 'object' || kept === null || owner !== reader) return;
  const { owner: writer, drafts } = kept as { owner?: unknown; drafts?: Record<string, Kept> };
  if (writer !== owner) {
    await secureStorage.remove(storageKey);
    return;
  }
  for (const [id, { draft, returned }] of Object.entries(drafts ?? {})) {
    const messages = returned.map(({ text, sentAfter }) => newMessage(text, sentAfter));
    change(Number(id), { returned: messages, draft: joined(draft, draftTo(Number(id))) });
  }
}

function change(otherUserId: number, changes: Partial<Outgoing>) {
  const entry = { ...entryOf(otherUserId), ...changes };
  if (entry.draft === '' && entry.pending.length === 0) entries.delete(otherUserId);
  else entries.set(otherUserId, entry);
  for (const listener of listeners) listener();
  writeSoon();
}

/** Nothing that one member wrote outlives their login on this device. */
function followOwner() {
  const userId = GetUserId();
  if (userId === owner) return;
  owner = userId;
  entries.clear();
  clearTimeout(writeTimer);
  writeTimer = undefined;
  for (const listener of listeners) listener();
  void inTurn(() => (userId > 0 ? restore() : secureStorage.remove(storageKey)));
}
followOwner();
store.subscribe(followOwner);

// The composer

export const draftTo = (otherUserId: number): string => entryOf(otherUserId).draft;
export function changeDraft(otherUserId: number, draft: string): void {
  const { returned } = entryOf(otherUserId);
  const isUntouched = `${draft}\n`.startsWith(`${textOf(returned)}\n`);
  change(otherUserId, { draft, returned: isUntouched ? returned : [] });
}

/** The text in the composer for this member: what was typed, and what came back. */
export const useDraft = (otherUserId: number): string =>
  useSyncExternalStore(subscribe, () => draftTo(otherUserId));

// Sending

export const pendingTo = (otherUserId: number): readonly PendingMessage[] =>
  entryOf(otherUserId).pending;
export const usePending = (otherUserId: number): readonly PendingMessage[] =>
  useSyncExternalStore(subscribe, () => pendingTo(otherUserId));

let lastId = 0;
function newMessage(text: string, sentAfter?: number): PendingMessage {
  // Two sends within a millisecond are two messages.
  lastId = Math.max(Date.now(), lastId + 1);
  return {
    _id: lastId,
    user: { _id: GetUserId(), name: GetUserName(), avatar: '' },
    createdAt: new Date(lastId),
    text,
    isUnread: true,
    isPending: true,
    isDeleted: false,
    quote: null,
    type: EBubbleMessageType.message,
    isSuperLike: false,
    sentAfter,
  };
}

/** The last send to each member: the next one waits for it, so that messages arrive in their order. */
const lastSends = new Map<number, Promise<unknown>>();

type Send = {
  otherUserId: number;
  text: string;
  /** Read when the message's turn has come. */
  getPointer: () => string;
  sentAfter?: number;
};

/**
 * Puts the message in the chat at once and sends it. Resolves with whether the server took it; if it didn't,
 * the message is gone from the chat and its text is back in the composer of this member.
 */
export function sendText({ otherUserId, text, getPointer, sentAfter }: Send): Promise<boolean> {
  const sender = owner;
  const message = newMessage(text, sentAfter);
  change(otherUserId, { pending: [...pendingTo(otherUserId), message] });

  const deliver = async () => {
    if (owner !== sender) return false;
    const isTaken = await api.conversations.post
      .MeConversations(otherUserId, text, getPointer())
      .then(
        () => true,
        () => false,
      );
    const entry = entryOf(otherUserId);
    if (owner !== sender) return false;
    // A reload has shown the server's copy already.
    if (!entry.pending.some(({ _id }) => _id === message._id)) return isTaken;
    if (isTaken) {
      const pending = entry.pending.map((other) =>
        other._id === message._id ? { ...other, isPending: false } : other,
      );
      change(otherUserId, { pending });
    } else {
      const pending = entry.pending.filter(({ _id }) => _id !== message._id);
      change(otherUserId, { pending, ...withReturned(entry, [message]) });
    }
    return isTaken;
  };
  const sending = (lastSends.get(otherUserId) ?? Promise.resolve()).then(deliver);
  lastSends.set(otherUserId, sending);
  return sending;
}

/** The messages that a thread asked for from now on has to hold. */
export const takenBy = (otherUserId: number): ReadonlySet<number> =>
  new Set(
    pendingTo(otherUserId)
      .filter(({ isPending }) => !isPending)
      .map(({ _id }) => _id),
  );

/**
 * What still has to stand in front of a fresh thread. An entry goes when the thread had to hold it, or when
 * it does so already although the send's own answer is still on its way.
 */
export function stillPending(
  pending: readonly PendingMessage[],
  fresh: readonly ChatBubbleMessage[],
  taken: ReadonlySet<number>,
): PendingMessage[] {
  const thread = [...fresh].reverse();
  const placeAfter = (id?: number) => {
    if (id === undefined) return 0;
    const place = thread.findIndex(({ _id }) => _id === id);
    return place < 0 ? thread.length : place + 1;
  };
  let from = 0;
  let lastCopy: number | undefined;
  return pending.flatMap((message) => {
    from = Math.max(from, placeAfter(message.sentAfter));
    const place = thread.findIndex(
      ({ user, text, type }, index) =>
        index >= from &&
        user._id === message.user._id &&
        text === message.text &&
        type === EBubbleMessageType.message,
    );
    const copy = thread[place];
    if (copy) {
      from = place + 1;
      lastCopy = copy._id;
      return [];
    }
    if (taken.has(message._id)) return [];
    return [{ ...message, sentAfter: lastCopy ?? message.sentAfter }];
  });
}

/**
 * Takes a fresh thread into account; `taken` is from the moment when it was asked for. A returned text that
 * the thread holds leaves the composer, or it would be sent twice.
 */
export function settlePending(
  otherUserId: number,
  fresh: readonly ChatBubbleMessage[],
  taken: ReadonlySet<number>,
): void {
  const entry = entryOf(otherUserId);
  const sent = [...entry.returned, ...entry.pending].sort((one, other) => one._id - other._id);
  if (sent.length === 0) return;
  const missing = stillPending(sent, fresh, taken);
  const missingOf = (messages: readonly PendingMessage[]) =>
    missing.filter(({ _id }) => messages.some((message) => message._id === _id));
  const returned = missingOf(entry.returned);
  const isUntouched = returned.length === entry.returned.length;
  const draft = isUntouched ? entry.draft : joined(textOf(returned), typedBehind(entry));
  change(otherUserId, { pending: missingOf(entry.pending), returned, draft });
}
