/*
 * Plays conversations through against a mocked server and a fake clock, and checks what they show,
 * ask for and send. Requests for threads gather in `asked` in the order they were made, and a test
 * answers or fails them by index, in whatever order its case needs. After an answer the test has
 * to `wait`, or the promise steps behind it haven't run yet. Drafts and remembered threads outlive
 * a conversation, so every test starts with a login and ends with closed chats and a logout.
 */
import { AppState } from 'react-native';
import * as milestones from '@/analytics/milestones';
import { api } from '@/api/api';
import type { ResponseEnvelope, Thread, ThreadMessage } from '@/api/records';
import { secureStorage } from '@/platform/storage/secureStorage';
import { store } from '@/store/store';
import { createConversation, shownMessages } from './conversation';
import { changeDraft, draftTo, pendingTo } from './outgoing';
import { fromOther, logIn, logOut, me, other, refusal, threadMessage } from './testMessages';

// Reads find nothing and writes go nowhere, so no stored data takes part in a test.
jest.spyOn(secureStorage, 'get').mockResolvedValue(null);
jest.spyOn(secureStorage, 'set').mockResolvedValue();
jest.spyOn(secureStorage, 'remove').mockResolvedValue();

/**
 * Name and pointers carry the id, so an expected 'send to 1002' proves both the kind of pointer
 * and whose it is.
 */
const thread = (id: number): Thread => ({
  header_name: `Member ${id}`,
  user_data: {
    age: 34,
    profile_picture_url_retina: '',
    is_online: false,
    last_activity_datetime_text: '',
  },
  pointers: {
    send_message_pointer: `send to ${id}`,
    get_profile_pointer: `profile of ${id}`,
    add_favorite_pointer: `favourite ${id}`,
  },
  is_blocked_by_user: false,
  is_favorite: false,
  is_muted: false,
  show_archive_button: true,
  show_profile_auth_code: 'code',
});

type Answer = ResponseEnvelope<Thread, ThreadMessage>;
/** Requests of threads that wait for their answers. */
let asked: {
  id: number;
  pointer: string;
  answer: (...items: ThreadMessage[]) => void;
  fail: () => void;
}[] = [];
// The promise stays open until a test calls `answer` or `fail`. That lets a test have a newer
// request answered before an older one.
jest.spyOn(api.conversations.get, 'MeConversationsOtherUserId').mockImplementation(
  (id = 0, pointer = '') =>
    new Promise<Answer>((resolve, reject) => {
      const answer = (...items: ThreadMessage[]) =>
        resolve({ result_code: 1, data: thread(id), items } as Answer);
      asked.push({ id, pointer, answer, fail: reject });
    }),
);
const post = jest.spyOn(api.conversations.post, 'MeConversations');
/** Whom the last message went to, its text and its pointer. */
const posted = () => post.mock.lastCall?.slice(0, 3);
const count = jest.spyOn(milestones, 'messageSent').mockImplementation();
const typing = jest.spyOn(api.conversations.put, 'MeConversationsIsTyping').mockResolvedValue(true);

/**
 * Recorded so that a test can take the listeners from the calls and tell them of a change itself.
 */
const listenForAppState = jest.spyOn(AppState, 'addEventListener');

/**
 * Even with 0 ms this lets waiting promises go on, without firing timers that are due later.
 */
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const opened: { close: () => void }[] = [];
/**
 * Opens a chat as the screen would and answers its first request. On a first visit `focus` asks
 * for nothing, so the last entry of `asked` is the one that `open` made. Without items the thread
 * is loaded but empty.
 */
async function open(id = other, ...items: ThreadMessage[]) {
  const conversation = createConversation(id, `message pointer of ${id}`);
  opened.push(conversation);
  conversation.open();
  const leave = conversation.focus();
  asked.at(-1)?.answer(...items);
  await wait();
  const texts = () =>
    shownMessages(pendingTo(id), conversation.getState().msgList).map(({ text }) => text);
  return { ...conversation, leave, texts };
}

beforeEach(() => {
  jest.useFakeTimers();
  asked = [];
  // A full reset, because some tests make this call fail or hang; `typing` keeps its one answer
  // and only forgets its calls.
  post.mockReset().mockResolvedValue({} as never);
  typing.mockClear();
  logIn(me);
});
afterEach(() => {
  // `splice(0)` empties the list as it hands the chats over, so the next test doesn't close them
  // again.
  for (const conversation of opened.splice(0)) conversation.close();
  logOut();
});

test('the first request carries the message pointer, later ones that of the profile', async () => {
  const { getMessages, getState } = await open(other, threadMessage(1));
  // The first answer has brought the profile's pointer by now, and the chat is in sight, so this
  // asks at once.
  getMessages();
  expect(asked.map(({ pointer }) => pointer)).toEqual([
    'message pointer of 1002',
    'profile of 1002',
  ]);
  expect(getState()).toMatchObject({ isLoaded: true, otherUserName: 'Member 1002' });
});

test('a sent message stands in front until a thread that was asked for after it', async () => {
  const { getMessages, sendTheMessageIWrote, texts } = await open(other, threadMessage(1));
  let take = () => {};
  // Holds the server's reply back until `take` is called, so the message stays pending meanwhile.
  post.mockReturnValue(new Promise((resolve) => (take = () => resolve({} as never))));
  getMessages();
  changeDraft(other, ' a ');
  expect(sendTheMessageIWrote(' a ')).toBe(true);
  expect(draftTo(other)).toBe('');
  expect(texts()).toEqual(['a', 'text 1']);
  await wait();
  take();
  await wait();
  expect(posted()).toEqual([other, 'a', 'send to 1002']);
  expect(count).toHaveBeenCalledWith({ receiverUserId: other, isPhoto: false });

  // `before` was asked for ahead of the sending, so a thread without the message proves nothing
  // and the pending one stays. `after` was asked for once the message was taken: it holds 'a' as
  // message 2, which replaces the pending copy, and the texts look the same.
  const [, before, after] = asked;
  before?.answer(threadMessage(1));
  await wait();
  expect(texts()).toEqual(['a', 'text 1']);
  after?.answer(threadMessage(1), threadMessage(2, { message_text: 'a' }));
  await wait();
  expect(texts()).toEqual(['a', 'text 1']);
  expect(pendingTo(other)).toEqual([]);
});

test('only what is accepted for sending empties the composer', async () => {
  const conversation = createConversation(other, '');
  conversation.open();
  changeDraft(other, 'Merhaba');
  // Refused because no thread has been loaded yet; the draft has to survive that.
  expect(conversation.sendTheMessageIWrote('Merhaba')).toBe(false);
  asked[0]?.answer();
  await wait();
  expect(conversation.sendTheMessageIWrote('  ')).toBe(false);
  expect(draftTo(other)).toBe('Merhaba');
  expect(post).not.toHaveBeenCalled();

  post.mockRejectedValue(refusal('Not now'));
  // True only means that the message was queued. The refusal comes later and puts the text back
  // into the composer.
  expect(conversation.sendTheMessageIWrote('Merhaba')).toBe(true);
  await wait();
  expect(pendingTo(other)).toEqual([]);
  expect(draftTo(other)).toBe('Merhaba');
  // Closed by hand, since this chat was made without `open` and isn't in the list that `afterEach`
  // clears.
  conversation.close();
});

test('late answers are dropped: a closed chat, and one that a newer answer has overtaken', async () => {
  const first = await open(other, threadMessage(1));
  first.getMessages();
  first.getMessages();
  const [, older, newer] = asked;
  newer?.answer(threadMessage(1), threadMessage(2));
  await wait();
  // This is request 2 and request 3 has been shown already, so it is dropped; else 'text 2' would
  // vanish again.
  older?.answer(threadMessage(1));
  await wait();
  expect(first.texts()).toEqual(['text 2', 'text 1']);

  first.getMessages();
  first.close();
  const second = await open(1003);
  // Index 3 is what the first chat asked for just before it closed; the second chat's own request
  // has index 4.
  asked[3]?.answer(threadMessage(9));
  await wait();
  expect(second.texts()).toEqual([]);
  second.sendTheMessageIWrote('Selam');
  await wait();
  expect(posted()).toEqual([1003, 'Selam', 'send to 1003']);
});

test('a chat that opens again shows what it held, can be answered at once, and goes with the login', async () => {
  const first = await open(other, threadMessage(1));
  first.close();
  const again = createConversation(other, 'message pointer');
  opened.push(again);
  again.open();
  again.focus();
  // Checked before the second request is answered, so all of this comes from what was remembered.
  expect(again.getState()).toMatchObject({ isLoaded: true, otherUserName: 'Member 1002' });
  expect(asked.map(({ pointer }) => pointer)).toEqual([
    'message pointer of 1002',
    'message pointer',
  ]);
  expect(again.sendTheMessageIWrote('Selam')).toBe(true);
  await wait();
  expect(posted()).toEqual([other, 'Selam', 'send to 1002']);
  // Without a connection it can still be read, and the next event asks again.
  asked[1]?.fail();
  await wait();
  expect(again.getState()).toMatchObject({ failed: undefined, msgList: [{ text: 'text 1' }] });
  expect(store.getState().chatStore.getMessagesFunction).toBe(again.getMessages);
  // The message sent during this visit makes `load` ask once more when its first request has
  // ended, even by failing: 2 + 1 = 3.
  expect(asked).toHaveLength(3);

  again.close();
  logOut();
  logIn(me);
  expect(createConversation(other, '').getState()).toMatchObject({ isLoaded: false, msgList: [] });
});

test('the chat in front has the live events, and gives up only its own', async () => {
  const registered = () => store.getState().chatStore;
  const inbox = { type: 'StoredInboxOpened', object: { function: () => {} } } as const;
  const { close, focus, getMessages, leave } = await open();
  expect(registered()).toMatchObject({ isChatOpen: true, otherUserId: other });

  leave();
  store.dispatch(inbox);
  focus();
  expect(registered().getMessagesFunction).toBe(getMessages);

  // The inbox holds the live events now, so closing the chat must not clear its registration.
  store.dispatch(inbox);
  close();
  expect(registered().isInboxOpen).toBe(true);
});

test('messages count as read when the chat was in sight, and then all of them', async () => {
  const { close, focus, getMessages, leave } = await open(other, threadMessage(1));
  const requests = () => asked.length;
  leave();
  getMessages();
  // Nobody sees the chat, so the event asks for nothing; the return to the front makes up for it.
  expect(requests()).toBe(1);
  focus();
  expect(requests()).toBe(2);

  AppState.currentState = 'background';
  getMessages();
  expect(requests()).toBe(2);
  AppState.currentState = 'active';
  // Listeners of chats that are already closed may be among these calls, but a closed chat asks
  // for nothing.
  for (const [, tell] of listenForAppState.mock.calls) tell('active');
  expect(requests()).toBe(3);
  close();

  // One that comes while the first answer is on its way may not be in it.
  const again = createConversation(other, '');
  opened.push(again);
  again.open();
  again.focus();
  store.getState().chatStore.getMessagesFunction?.();
  // Only the visit's first request is added to the three. The event before its answer is just
  // noted, and `load` asks again once `asked[3]` is answered.
  expect(requests()).toBe(4);
  asked[3]?.answer(threadMessage(1));
  await wait();
  asked[4]?.answer(threadMessage(1), threadMessage(2, fromOther));
  await wait();
  expect(again.getState().msgList).toHaveLength(2);
});

test('what gets lost is asked for again after growing pauses, while the chat is seen', async () => {
  const { focus, getMessages, leave, texts } = await open(other, threadMessage(1));
  const requestsAfter = async (ms: number) => {
    await wait(ms);
    return asked.length;
  };
  getMessages();
  asked[1]?.fail();
  // The first pause is 3 seconds and the next one 6. Each is checked 1 ms before its end and at
  // its end.
  expect(await requestsAfter(2_999)).toBe(2);
  expect(await requestsAfter(1)).toBe(3);
  asked[2]?.fail();
  expect(await requestsAfter(5_999)).toBe(3);
  expect(await requestsAfter(1)).toBe(4);
  leave();
  asked[3]?.fail();
  // Out of sight even a full minute brings no request; `focus` then asks without a pause.
  expect(await requestsAfter(60_000)).toBe(4);
  focus();
  expect(await requestsAfter(0)).toBe(5);
  asked[4]?.answer(threadMessage(1), threadMessage(2, fromOther));
  expect(await requestsAfter(60_000)).toBe(5);

  // An answer from before the lost one doesn't hold what that would have brought.
  getMessages();
  getMessages();
  asked[6]?.fail();
  await wait();
  // Index 5 is request 6, older than the lost request 7. Its messages are shown, but the retry
  // stays planned; only request 8 ends it.
  asked[5]?.answer(threadMessage(1), threadMessage(2, fromOther));
  expect(await requestsAfter(3_000)).toBe(8);
  asked[7]?.answer(threadMessage(1), threadMessage(2, fromOther), threadMessage(3, fromOther));
  expect(await requestsAfter(60_000)).toBe(8);
  expect(texts()).toHaveLength(3);
});

test('typing: one signal in five seconds goes out, the dots stand for twenty or until a message', async () => {
  const { getMessages, getState, iAmWritingSomething } = await open();
  // No time passes between the three, so the first starts the pause of five seconds and the others
  // fall into it.
  for (const text of ['M', 'Me', 'Mer']) iAmWritingSomething(text);
  expect(typing).toHaveBeenCalledTimes(1);
  await wait(5_000);
  iAmWritingSomething('Merh');
  expect(typing).toHaveBeenCalledTimes(2);

  const otherTypes = () => store.getState().chatStore.triggerOtherUserIsTypingFunction?.();
  const { isOtherUserIsTyping: atFirst } = getState();
  otherTypes();
  await wait(19_999);
  expect([atFirst, getState().isOtherUserIsTyping]).toEqual([false, true]);
  await wait(1);
  expect(getState().isOtherUserIsTyping).toBe(false);
  otherTypes();
  // The answer of a reload puts the dots out, long before their twenty seconds are over.
  getMessages();
  asked.at(-1)?.answer(threadMessage(1, fromOther));
  await wait();
  expect(getState().isOtherUserIsTyping).toBe(false);
});

test('a failed favourite is taken back; a failed first load can be tried again', async () => {
  const add = jest.spyOn(api.favorites.post, 'MeFavorites').mockRejectedValue(new Error());
  const { getState, toggleFavorite } = await open();
  // Not awaited yet, so that the heart of the matter can be seen: the state changes before the
  // server has replied.
  const change = toggleFavorite();
  expect(getState().isFavored).toBe(true);
  await change;
  expect(getState().isFavored).toBe(false);
  expect(add).toHaveBeenCalledWith('favourite 1002');

  const conversation = createConversation(1003, '');
  opened.push(conversation);
  conversation.open();
  asked.at(-1)?.fail();
  await wait();
  // Nothing is remembered of this member, so the failure is shown; a chat with a remembered thread
  // would stay readable instead.
  expect(conversation.getState().failed).toBeDefined();
  // Awaiting this would hang, as its request is answered only in the next line.
  void conversation.tryAgain();
  asked.at(-1)?.answer(threadMessage(1));
  await wait();
  expect(conversation.getState()).toMatchObject({ failed: undefined, isLoaded: true });
});
