/*
 * Runs the delivery of chat messages against a server played by two mocks. Each post stays open in
 * `posts` until the test lets it succeed or fail, and `askThread` answers from `thread` as long as
 * `hasLine` is true. The tests type a draft, queue it and deliver it, then compare the outcomes
 * with what still waits in the chat and what stands in the composer. Fake timers drive the pauses,
 * so time has to be advanced before a result can be read.
 */
import { api } from '@/api/api';
import { secureStorage } from '@/platform/storage/secureStorage';
import { bringToFront } from './inView';
import { messageFormatterForChatList } from './messages';
import { changeDraft, decidable, draftTo, pendingTo, queueDraft, settlePending } from './outgoing';
import { deliver } from './sending';
import { logIn, logOut, other, refusal, startAnew, threadMessage } from './testMessages';

jest.spyOn(secureStorage, 'get').mockResolvedValue(null);
jest.spyOn(secureStorage, 'set').mockResolvedValue();
jest.spyOn(secureStorage, 'remove').mockResolvedValue();

/** Requests that wait for what becomes of them. */
let posts: { text: string; succeed: () => void; fail: (why?: Error) => void }[] = [];
const post = jest.spyOn(api.conversations.post, 'MeConversations');

/** What the server holds, and how often it answers. */
let thread: string[] = [];
let hasLine = true;
const askThread = jest.fn(async () => {
  if (!hasLine) return false;
  const items = thread.map((text, index) => threadMessage(1 + index, { message_text: text }));
  // Pending messages that the thread holds are settled here; deliver then finds them gone from the
  // pending ones and counts them as sent.
  settlePending(other, messageFormatterForChatList(items), decidable(other));
  return true;
});

const unanswered = { name: 'failed', reason: '', isUnanswered: true };
/**
 * Even with 0 ms this lets waiting promise callbacks run, so a delivery gets as far as its next
 * open request.
 */
const settled = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const send = (text: string) => {
  changeDraft(other, text);
  // A draft can become several messages: "a\nb" gives two deliveries, and so two outcomes in their
  // order.
  const deliveries = queueDraft(other, text).map((message) =>
    deliver({ otherUserId: other, message, getPointer: () => 'pointer', askThread }),
  );
  return Promise.all(deliveries);
};

beforeEach(() => {
  jest.useFakeTimers();
  posts = [];
  thread = [];
  hasLine = true;
  askThread.mockClear();
  // The reset also clears the recorded calls, which the tests count and read request ids from.
  post.mockReset().mockImplementation(
    (_, text = '') =>
      new Promise((resolve, reject) => {
        posts.push({
          text,
          succeed: () => resolve({} as never),
          fail: (why = new Error('no answer')) => reject(why),
        });
      }),
  );
  startAnew();
});

test('messages leave in their order; a refused one goes back to the composer of its member', async () => {
  const outcomes = Promise.all([send('a'), send('b')]);
  await settled();
  expect(pendingTo(other).map(({ text }) => text)).toEqual(['a', 'b']);
  expect(posts.map(({ text }) => text)).toEqual(['a']);

  changeDraft(other, 'c');
  // A refusal has a reason, so "b" doesn't go back with "a" but is sent next.
  posts[0]?.fail(refusal('Not now'));
  await settled();
  expect(draftTo(other)).toBe('a\nc');
  posts[1]?.succeed();
  const refused = { name: 'failed', reason: 'Not now', isUnanswered: false };
  expect(await outcomes).toEqual([[refused], [{ name: 'sent' }]]);
  expect(pendingTo(other)).toMatchObject([{ text: 'b', isPending: false }]);
  expect(askThread).not.toHaveBeenCalled();
});

test('nothing that one member wrote is sent in the name of the next', async () => {
  const outcomes = Promise.all([send('a'), send('b')]);
  await settled();
  logOut();
  logIn(1005);
  // "a" finds another member logged in when its request fails; "b" finds it before it has posted
  // anything.
  posts[0]?.fail();
  expect(await outcomes).toEqual([[{ name: 'abandoned' }], [{ name: 'abandoned' }]]);
  expect(post).toHaveBeenCalledTimes(1);
  expect(draftTo(other)).toBe('');
});

test('a message whose answer got lost is looked for in the thread before it counts as failed', async () => {
  const arrived = send('a');
  await settled();
  thread = ['a'];
  posts[0]?.fail();
  expect(await arrived).toEqual([{ name: 'sent' }]);
  expect([draftTo(other), pendingTo(other)]).toEqual(['', []]);

  const failed = send('b');
  await settled();
  // The thread still holds just "a", so "b" isn't found there and fails.
  posts[1]?.fail();
  expect(await failed).toEqual([unanswered]);
  expect(draftTo(other)).toBe('b');
});

test('who sends a lost message again sends the same request, until the server has said something', async () => {
  // The options are the fifth argument of the post.
  const ids = () => post.mock.calls.map(([, , , , options]) => options?.requestId);
  const press = async (text: string) => {
    const outcome = send(text);
    await settled();
    return outcome;
  };
  // The thread doesn't hold it, but a slow server may take it even later.
  void press('a');
  await settled();
  posts[0]?.fail();
  await settled();
  void press(`${draftTo(other)}\nb`);
  await settled();
  // An answer from the server clears the request id, so the last "a" gets a new one: four posts,
  // three different ids.
  posts[1]?.fail(refusal('Not now'));
  await settled();
  posts[2]?.succeed();
  void press(draftTo(other));
  await settled();
  posts[3]?.succeed();
  await settled();
  expect(posts.map(({ text }) => text)).toEqual(['a', 'a', 'b', 'a']);
  const [first, again, another, afterRefusal] = ids();
  expect(first).toBeTruthy();
  expect(again).toBe(first);
  expect(new Set([first, another, afterRefusal]).size).toBe(3);
});

test('the next message waits until the thread tells of a lost one, and no message goes twice', async () => {
  // With the chat in view, a search for a lost message repeats every 3 seconds instead of giving
  // up after one try.
  const leave = bringToFront({ otherUserId: other, reload: askThread, tellUnsent: () => {} });
  const first = send('a');
  await settled();
  hasLine = false;
  posts[0]?.fail();
  expect(await first).toEqual([unanswered]);

  // The member tries again, and writes on.
  const again = send(`${draftTo(other)}\nb`);
  await settled(10_000);
  expect(posts).toHaveLength(1);
  // One question came when the post failed; the search adds those at 0, 3, 6 and 9 seconds.
  expect(askThread.mock.calls.length).toBeGreaterThan(3);
  thread = ['a'];
  hasLine = true;
  // The question at 12 seconds finds "a" in the thread, so it counts as sent without a second
  // post, and "b" may leave.
  await settled(5_000);
  expect(posts.map(({ text }) => text)).toEqual(['a', 'b']);
  posts[1]?.succeed();
  expect(await again).toEqual([{ name: 'sent' }, { name: 'sent' }]);

  // Who has left hears of it instead.
  const third = send('c');
  await settled();
  hasLine = false;
  posts[2]?.fail();
  await third;
  const fourth = send(`${draftTo(other)}\nd`);
  await settled(5_000);
  // At its next try the search sees that the chat is closed, asks once more and gives up; "c"
  // fails and takes "d" back with it.
  leave();
  await settled(5_000);
  expect(await fourth).toEqual([unanswered, { ...unanswered, isTold: true }]);
  expect(draftTo(other)).toBe('c\nd');
});
