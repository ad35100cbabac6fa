import { api } from '@/api/api';
import { secureStorage } from '@/platform/storage/secureStorage';
import { messageFormatterForChatList } from './messages';
import {
  changeDraft,
  draftTo,
  type PendingMessage,
  pendingTo,
  sendText,
  settlePending,
  stillPending,
} from './outgoing';
import { fromOther, logIn, logOut, me, other, threadMessage } from './testMessages';

const kept = new Map<string, string>();
jest.spyOn(secureStorage, 'get').mockImplementation(async (key) => kept.get(key) ?? null);
jest.spyOn(secureStorage, 'set').mockImplementation(async (key, text) => void kept.set(key, text));
jest.spyOn(secureStorage, 'remove').mockImplementation(async (key) => void kept.delete(key));
const post = jest.spyOn(api.conversations.post, 'MeConversations');

const send = (text: string, to = other) =>
  sendText({ otherUserId: to, text, getPointer: () => `to ${to}` });
const settled = () => jest.advanceTimersByTimeAsync(1_000);

beforeEach(() => {
  jest.useFakeTimers();
  kept.clear();
  post.mockReset();
  logOut();
  logIn(me);
});

test('what was typed waits for its member, over a restart too, and goes with the login', async () => {
  changeDraft(other, 'Merhaba');
  changeDraft(1003, 'Selam');
  changeDraft(1003, '');
  expect([draftTo(other), draftTo(1003), draftTo(1004)]).toEqual(['Merhaba', '', '']);
  await settled();
  const stored = kept.get('chatDrafts') ?? '';
  expect(stored).not.toContain('Selam');

  logOut();
  expect(draftTo(other)).toBe('');
  await settled();
  expect(kept.size).toBe(0);

  // As the next start finds it.
  kept.set('chatDrafts', stored);
  logIn(me);
  await settled();
  expect(draftTo(other)).toBe('Merhaba');

  logOut();
  kept.set('chatDrafts', stored);
  logIn(1005);
  await settled();
  expect(draftTo(other)).toBe('');
  expect(kept.size).toBe(0);
});

test('messages leave in their order; a failed one goes back to the composer of its member', async () => {
  const answers: { text: string; answer: (isTaken: boolean) => void }[] = [];
  post.mockImplementation(
    (_, text = '') =>
      new Promise((resolve, reject) => {
        answers.push({ text, answer: (isTaken) => (isTaken ? resolve({} as never) : reject()) });
      }),
  );
  const results = [send('a'), send('b')];
  await settled();
  expect(pendingTo(other).map(({ text }) => text)).toEqual(['a', 'b']);
  expect(answers.map(({ text }) => text)).toEqual(['a']);
  // The process may end now.
  expect(kept.get('chatDrafts')).toContain('a\\nb');

  changeDraft(other, 'c');
  answers[0]?.answer(false);
  await settled();
  expect(draftTo(other)).toBe('a\nc');
  answers[1]?.answer(true);
  expect(await Promise.all(results)).toEqual([false, true]);
  expect(pendingTo(other)).toMatchObject([{ text: 'b', isPending: false }]);
  expect(draftTo(1003)).toBe('');
});

test('nothing that one member wrote is sent in the name of the next', async () => {
  let fail = () => {};
  post.mockImplementation(() => new Promise((_, reject) => (fail = reject)));
  const results = [send('a'), send('b')];
  await settled();
  logOut();
  logIn(1005);
  fail();
  expect(await Promise.all(results)).toEqual([false, false]);
  expect(post).toHaveBeenCalledTimes(1);
  expect(draftTo(other)).toBe('');
});

test('returned texts keep their order and stand before what was typed since', async () => {
  post.mockRejectedValue(new Error('no answer'));
  const failing = async (text: string, typed: string) => {
    changeDraft(other, typed);
    await send(text);
    return draftTo(other);
  };
  expect(await failing('a', '')).toBe('a');
  expect(await failing('b', 'a\ntyped')).toBe('a\nb\ntyped');
  expect(await failing('c', 'changed')).toBe('c\nchanged');
});

test('a returned text that the thread holds after all leaves the composer, over a restart too', async () => {
  const thread = (...texts: string[]) =>
    messageFormatterForChatList([
      threadMessage(2, { message_text: 'a' }),
      ...texts.map((text, index) => threadMessage(3 + index, { message_text: text })),
    ]);
  const arrive = (...texts: string[]) => settlePending(other, thread(...texts), new Set());
  const sendBehind = (text: string) =>
    sendText({ otherUserId: other, text, getPointer: () => '', sentAfter: 2 });
  post.mockRejectedValueOnce(new Error('answer lost')).mockReturnValue(new Promise(() => {}));
  await sendBehind('a');
  void sendBehind('b');
  changeDraft(other, 'a\ntyped');
  await settled();
  const stored = kept.get('chatDrafts') ?? '';
  arrive();
  expect(draftTo(other)).toBe('a\ntyped');
  arrive('a');
  expect(draftTo(other)).toBe('typed');

  logOut();
  await settled();
  kept.set('chatDrafts', stored);
  logIn(me);
  await settled();
  expect(draftTo(other)).toBe('a\nb\ntyped');
  arrive('a', 'b');
  expect(draftTo(other)).toBe('typed');
  // What the member has made of it stays.
  changeDraft(other, 'b');
  arrive('b');
  expect(draftTo(other)).toBe('b');
});

test('a pending message goes for the thread that has to hold it, or does so already', () => {
  const pending = (id: number, text: string): PendingMessage => ({
    ...(messageFormatterForChatList([
      threadMessage(id, { message_text: text }),
    ])[0] as PendingMessage),
    isPending: true,
    sentAfter: 2,
  });
  const ids = (list: PendingMessage[]) => list.map(({ _id }) => _id);
  const thread = (...texts: string[]) =>
    messageFormatterForChatList([
      threadMessage(1, { message_text: 'ok' }),
      threadMessage(2, fromOther),
      ...texts.map((text, index) => threadMessage(3 + index, { message_text: text })),
    ]);
  const [first, second] = [pending(900, 'ok'), pending(901, 'ok')];
  const none = new Set<number>();

  // An older "ok" is no copy of the new one.
  expect(ids(stillPending([first, second], thread(), none))).toEqual([900, 901]);
  expect(ids(stillPending([first, second], thread(), new Set([900])))).toEqual([901]);
  const left = stillPending([first, second], thread('ok'), none);
  expect(ids(left)).toEqual([901]);
  // Nor is the copy of the one before.
  expect(ids(stillPending(left, thread('ok'), none))).toEqual([901]);
  expect(ids(stillPending(left, thread('ok', 'ok'), none))).toEqual([]);
});
