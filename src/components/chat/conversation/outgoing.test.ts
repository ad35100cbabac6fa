/*
 * Follows texts from the composer to the waiting messages and on to the thread that holds them, or
 * back into the composer when sending fails. The helpers play the parts around that path: `queue`
 * sends, `fail` brings a message back, `arrive` delivers a fresh thread and `restart` ends and
 * begins the app. Entries live in module state and outlive a login through the drafts, which here
 * are written to a map in place of the secure storage. Time is faked, so stored drafts can only be
 * relied on after `settled`.
 */
import { secureStorage } from '@/platform/storage/secureStorage';
import { messageFormatterForChatList } from './messages';
import {
  changeDraft,
  changePending,
  decidable,
  draftTo,
  hasLost,
  pendingTo,
  queueDraft,
  queueMessage,
  returnToComposer,
  settlePending,
  typeOn,
} from './outgoing';
import { fromOther, logIn, logOut, me, other, startAnew, threadMessage } from './testMessages';

const kept = new Map<string, string>();
jest.spyOn(secureStorage, 'get').mockImplementation(async (key) => kept.get(key) ?? null);
jest.spyOn(secureStorage, 'set').mockImplementation(async (key, text) => void kept.set(key, text));
jest.spyOn(secureStorage, 'remove').mockImplementation(async (key) => void kept.delete(key));

const settled = () => jest.advanceTimersByTimeAsync(1_000);
/** The end of the app and its next start. */
async function restart() {
  await settled();
  // Logging out clears the stored drafts, so they are copied first and put back once the removal
  // is through; otherwise the next login would find nothing.
  const stored = kept.get('drafts') ?? '';
  logOut();
  await settled();
  kept.set('drafts', stored);
  logIn(me);
  await settled();
}

/** Writes to Mehmet behind the second message of the thread. */
const queue = (text: string) => {
  changeDraft(other, text);
  // A lost text that still begins the draft is queued as a message of its own, so the newest one
  // is the last. Its copy is only looked for behind message 2.
  const message = queueDraft(other, text, 2).at(-1);
  if (!message) throw new Error('Nothing waits to be sent');
  // Without this a thread would not be searched for the message at all.
  changePending(other, message._id, { hasLeft: true });
  return message._id;
};
const fail = (id: number, { isLost } = { isLost: false }) => {
  changePending(other, id, { isLost });
  returnToComposer(other, id);
};
const lost = { isLost: true };
/** A thread whose second message is the newest that was known when the tested ones were written. */
const thread = (...texts: string[]) =>
  messageFormatterForChatList([
    threadMessage(1, { message_text: 'ok' }),
    threadMessage(2, fromOther),
    ...texts.map((text, index) => threadMessage(3 + index, { message_text: text })),
  ]);
/**
 * `decidable` is read at the moment of the call, as if the thread had been asked for just now.
 */
const arrive = (...texts: string[]) => settlePending(other, thread(...texts), decidable(other));
const waiting = () => pendingTo(other).map(({ text }) => text);

beforeEach(() => {
  jest.useFakeTimers();
  kept.clear();
  startAnew();
});

test('what was typed waits for its member, over a restart too, and goes with the login', async () => {
  changeDraft(other, 'Merhaba');
  changeDraft(1003, 'Selam');
  changeDraft(1003, '');
  expect([draftTo(other), draftTo(1003), draftTo(1004)]).toEqual(['Merhaba', '', '']);
  await settled();
  const stored = kept.get('drafts') ?? '';
  // Emptying a draft removes it from the store as well.
  expect(stored).not.toContain('Selam');

  logOut();
  expect(draftTo(other)).toBe('');
  await settled();
  expect(kept.size).toBe(0);

  // As the next start finds it.
  kept.set('drafts', stored);
  logIn(me);
  await settled();
  expect(draftTo(other)).toBe('Merhaba');

  logOut();
  kept.set('drafts', stored);
  // The stored drafts belong to the member before, so another login must neither show nor keep
  // them.
  logIn(1005);
  await settled();
  expect(draftTo(other)).toBe('');
  expect(kept.size).toBe(0);
});

test('the next message stands on a line of its own, also when one comes back right before it', () => {
  fail(queue('Satz 1'), lost);
  // The second letter may leave the phone before the line break is there.
  for (const typed of ['Satz 1S', 'Satz 1Sa', 'Satz 1\nSatz 2']) typeOn(other, typed);
  expect(draftTo(other)).toBe('Satz 1\nSatz 2');
  queueDraft(other, draftTo(other));
  expect(waiting()).toEqual(['Satz 1', 'Satz 2']);
});

test('whoever has seen that a message came back goes on with it', async () => {
  fail(queue('Satz 1'));
  // Longer than the two seconds in which typing counts as begun without a look at the returned
  // text, so no line break is put in.
  await jest.advanceTimersByTimeAsync(3_000);
  typeOn(other, 'Satz 1!');
  expect(draftTo(other)).toBe('Satz 1!');
});

test('what was being written when the login ended waits for the same member, and for nobody else', async () => {
  changeDraft(other, 'Merhaba');
  queue('on its way');
  changeDraft(other, 'typed');
  await settled();
  logOut();
  await settled();
  logIn(1005);
  await settled();
  expect([draftTo(other), waiting()]).toEqual(['', []]);
  changeDraft(other, 'from another');
  await settled();
  expect(kept.get('drafts')).not.toContain('typed');

  logOut();
  await settled();
  expect(kept.size).toBe(0);
  // The mocked storage is empty here, so the text that comes back can't have been read from it.
  logIn(me);
  await settled();
  expect(draftTo(other)).toBe('on its way\ntyped');
  arrive('on its way');
  expect(draftTo(other)).toBe('typed');
});

test('returned texts keep their order and stand before what was typed since', () => {
  const [a, b, c] = [queue('a'), queue('b'), queue('c')];
  changeDraft(other, 'typed');
  fail(a);
  fail(b);
  expect(draftTo(other)).toBe('a\nb\ntyped');
  // The draft no longer begins with "a" and "b", so they count as the member's own text, and "c"
  // goes before the whole of it.
  changeDraft(other, 'changed');
  fail(c);
  expect(draftTo(other)).toBe('c\nchanged');
  expect(draftTo(1003)).toBe('');
});

test('a lost text that the thread holds after all leaves the composer, over a restart too', async () => {
  const a = queue('a');
  queue('b');
  changeDraft(other, 'typed');
  fail(a, lost);
  await restart();
  // "b" was still on its way when the app ended. It is stored as lost, behind "a" and before what
  // was typed.
  expect(draftTo(other)).toBe('a\nb\ntyped');
  expect(hasLost(other)).toBe(true);
  arrive('a');
  expect(draftTo(other)).toBe('b\ntyped');
  // The thread has told of both: what is sent from now on is new.
  expect(hasLost(other)).toBe(false);
  // The first thread lacked "b" and so settled that it never arrived. A later "b" is therefore not
  // taken for its copy, and the draft keeps the text.
  arrive('a', 'b');
  expect(draftTo(other)).toBe('b\ntyped');
});

test('what the member has made of a lost text stays', () => {
  fail(queue('a'), lost);
  // The comparison includes the line break behind the returned text, so "ab" doesn't count as
  // beginning with "a".
  changeDraft(other, 'ab');
  arrive('a');
  expect(draftTo(other)).toBe('ab');
});

test('a lost text that was changed and changed back is the lost one', () => {
  fail(queue('a'), lost);
  changeDraft(other, 'ab');
  expect(hasLost(other)).toBe(false);
  changeDraft(other, 'a');
  expect(hasLost(other)).toBe(true);
  arrive('a');
  expect(draftTo(other)).toBe('');
});

test('a text that is written twice is two messages, also when the first is refused', () => {
  const first = queue('ok');
  queue('ok');
  fail(first);
  // The refused message isn't looked for in the thread, so the single copy goes to the second one.
  arrive('ok');
  expect(waiting()).toEqual([]);
  expect(draftTo(other)).toBe('ok');
});

test('a lost text goes again as the message that it was, and what was typed behind it as another', () => {
  fail(queue('a'), lost);
  changeDraft(other, 'a\ntyped');
  // "a" may have arrived, so it is queued apart with its old `sentAfter`, and only the rest
  // becomes a new message.
  queueDraft(other, 'a\ntyped', 2);
  expect(draftTo(other)).toBe('');
  expect(waiting()).toEqual(['a', 'typed']);
  arrive('a');
  expect(waiting()).toEqual(['typed']);

  // One that certainly failed is only text.
  fail(queue('b'));
  changeDraft(other, 'b\ntyped');
  queueDraft(other, 'b\ntyped', 2);
  expect(waiting()).toEqual(['typed', 'b\ntyped']);
});

test('a message that waits for its turn is in no thread yet, whatever was written before', () => {
  queueMessage(other, { text: 'ok' });
  // Neither `hasLeft` nor `isLost` is set, so the message isn't compared with the thread, even
  // though two messages there have its text.
  arrive('ok');
  expect(waiting()).toEqual(['ok']);
});

test('what came back to another place than the composer is tried again from there', () => {
  const first = queueMessage(other, { text: 'a' });
  fail(first._id, lost);
  expect(draftTo(other)).toBe('a');
  // The same text stays lost while it is sent again, since the first attempt may still have
  // arrived. The changed text further down is a new message and drops that mark.
  const again = queueMessage(other, { text: 'a' }, first);
  expect([draftTo(other), waiting(), hasLost(other)]).toEqual(['', ['a'], true]);
  fail(again._id);
  queueMessage(other, { text: 'changed' }, again);
  expect([draftTo(other), waiting(), hasLost(other)]).toEqual(['', ['changed'], false]);
});

test('a waiting message goes for the thread that has to hold it, or does so already', () => {
  const [first, second] = [queue('ok'), queue('ok')];
  const ids = () => pendingTo(other).map(({ _id }) => _id);
  // An older "ok" is no copy of the new one.
  arrive();
  expect(ids()).toEqual([first, second]);
  // The first message takes the copy with id 3. The second now counts as written after 3, so the
  // next thread can't match it with that copy either.
  arrive('ok');
  expect(ids()).toEqual([second]);
  // Nor is the copy of the one before.
  arrive('ok');
  expect(ids()).toEqual([second]);

  // Taken while the message was still pending, so the set is empty: a thread asked for before the
  // server took the message can't tell that it is missing.
  const askedBefore = decidable(other);
  changePending(other, second, { isPending: false });
  settlePending(other, thread('ok'), askedBefore);
  expect(ids()).toEqual([second]);
  // Asked for after the server took it, the thread settles the message even without a new copy.
  arrive('ok');
  expect(ids()).toEqual([]);
});
