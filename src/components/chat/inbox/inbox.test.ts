/*
 * Drives createInbox together with the real store, while the two conversation requests are
 * replaced by promises that a test answers or fails by hand. This lets a test choose the order in
 * which answers arrive. Each drawn state is kept in a variable that the expectations read, and
 * typing events enter through handleLiveEvent. After an answer, settle has to be awaited before
 * the state is read. Timers are fake, so the 20 seconds of typing take no real time.
 */
import { api } from '@/api/api';
import type { Pagination } from '@/api/records';
import { handleLiveEvent } from '@/components/notifications/liveEvents';
import { store } from '@/store/store';
import type { ConversationListItem } from '../ConversationObject';
import { createInbox, emptyInbox, type InboxState } from './inbox';
import { placeOf } from './inboxTabs';
import { conversationRow } from './testRows';

type Answer = Awaited<ReturnType<typeof api.conversations.get.MeConversations>>;

/**
 * One entry for each request, in the order of the calls: asked[0] is the first of the test,
 * asked.at(-1) the latest.
 */
let asked: { answer: (rows: ConversationListItem[]) => void; fail: () => void }[];
const request = (page = 1) =>
  new Promise<Answer>((resolve, reject) => {
    asked.push({
      answer: (items) => {
        const data = { pagination: { current_page: page } as Pagination };
        resolve({ result_code: 1, error_code: 0, error_detail_message: '', data, items });
      },
      fail: () => reject(new Error('no connection')),
    });
  });

let state: InboxState;
let inbox: ReturnType<typeof createInbox>;
/**
 * The answer passes through several promise callbacks before the inbox draws it, so a few
 * microtask turns are let go by. Fake timers do not hold these up.
 */
const settle = async () => {
  for (let turn = 0; turn < 5; turn += 1) await Promise.resolve();
};
const previews = () => state.conversationList.map((row) => row.message_text_short);
const isTyping = (userId: number) =>
  handleLiveEvent(
    'wsm_user_is_typing',
    { typing_user_id: userId, sender_user_id: userId },
    () => {},
  );
const chatStore = () => store.getState().chatStore;

beforeEach(() => {
  jest.useFakeTimers();
  asked = [];
  // The inbox's tabs look these methods up on the same object at the time of the call, so the
  // replacements reach them.
  jest.spyOn(api.conversations.get, 'MeConversations').mockImplementation(request);
  jest.spyOn(api.conversations.get, 'MeConversationsSent').mockImplementation(request);
  state = emptyInbox;
  inbox = createInbox((next) => {
    state = next;
  });
  store.dispatch({
    type: 'SetCurrentRouteIdentifier',
    object: { name: 'Message', subName: 'received' },
  });
});
// Closing withdraws the inbox from the store, which all tests share, and ends the typing timers
// that are still running.
afterEach(() => {
  inbox.close();
  jest.useRealTimers();
});

/**
 * Loads the first received page and answers it at once, for tests that begin with a list on
 * screen.
 */
const open = async (...rows: ConversationListItem[]) => {
  inbox.loadCurrentTab({ tab: 'received', page: 1 });
  asked.at(-1)?.answer(rows);
  await settle();
};

test('an answer counts for the tab and page on screen, and never undoes a later one', async () => {
  inbox.loadCurrentTab({ tab: 'received', page: 1 });
  inbox.loadCurrentTab({ tab: 'sent', page: 1 });
  asked[0]?.answer([conversationRow(1002)]);
  await settle();
  expect(state).toMatchObject({ currentTab: 'sent', phase: 'loading', conversationList: [] });
  asked[1]?.answer([conversationRow(1003)]);
  await settle();
  expect(state).toMatchObject({ phase: 'loaded', conversationList: [conversationRow(1003)] });

  // The later of two refreshes is answered first. The earlier one then brings an empty list, which
  // must not wipe out the row of member 1004.
  inbox.refreshMessageList();
  inbox.refreshMessageList();
  asked[3]?.answer([conversationRow(1004)]);
  await settle();
  asked[2]?.answer([]);
  await settle();
  expect(state.conversationList).toEqual([conversationRow(1004)]);
});

test('a failure takes the place of the loading area, never of a list', async () => {
  inbox.loadCurrentTab({ tab: 'received', page: 1 });
  asked[0]?.fail();
  await settle();
  expect(state.phase).toBe('failed');
  await open(conversationRow(1002));
  inbox.refreshMessageList();
  asked.at(-1)?.fail();
  await settle();
  expect(state).toMatchObject({ phase: 'loaded', conversationList: [conversationRow(1002)] });
});

test('two members typing at once both show, each for 20 seconds after their last sign', async () => {
  await open(conversationRow(1002), conversationRow(1003), conversationRow(1004));
  const untouched = state.conversationList[2];
  isTyping(1002);
  jest.advanceTimersByTime(15_000);
  isTyping(1003);
  expect(previews()).toEqual(['yazıyor...', 'yazıyor...', 'Merhaba']);
  // The same record, not merely an equal one: takeBack finds the rows of typing members by their
  // being new records.
  expect(state.conversationList[2]).toBe(untouched);
  jest.advanceTimersByTime(5_000);
  expect(previews()).toEqual(['Merhaba', 'yazıyor...', 'Merhaba']);
  // A second sign starts the 20 seconds afresh. Member 1003 first typed at 15 s and again at 20 s,
  // so the preview has to come back at 40 s and not at 35 s.
  isTyping(1003);
  jest.advanceTimersByTime(19_000);
  expect(previews()).toEqual(['Merhaba', 'yazıyor...', 'Merhaba']);
  jest.advanceTimersByTime(1_000);
  expect(previews()).toEqual(['Merhaba', 'Merhaba', 'Merhaba']);
});

test('a message that has arrived is typed no more, others go on', async () => {
  await open(conversationRow(1002), conversationRow(1003));
  isTyping(1002);
  isTyping(1003);
  inbox.refreshMessageList();
  // Differs from the former row in text and unread count, which ends the typing mark of 1003. The
  // row of 1002 changes only its position, and rows are matched by conversation, so its mark
  // stays.
  const arrived = conversationRow(1003, {
    message_text_short: 'Nasılsın?',
    unread_message_count: 1,
  });
  asked.at(-1)?.answer([arrived, conversationRow(1002)]);
  await settle();
  expect(previews()).toEqual(['Nasılsın?', 'yazıyor...']);
});

test('the inbox follows new messages above an open chat and withdraws only itself', async () => {
  const chat = {
    otherUserId: 1002,
    getMessagesFunction: jest.fn(),
    triggerOtherUserIsTypingFunction: jest.fn(),
  };
  store.dispatch({ type: 'StoredChatOpened', object: chat });
  await open(conversationRow(1002));
  expect(chatStore()).toMatchObject({
    isChatOpen: false,
    refreshInboxFunction: inbox.refreshMessageList,
  });
  // The sent tab does not follow new messages, so moving there has to take the refresh function
  // out of the store.
  inbox.loadCurrentTab({ tab: 'sent', page: 1 });
  expect(chatStore().refreshInboxFunction).toBeUndefined();

  // Now the chat holds the place in the store, and closing the inbox must leave it open.
  store.dispatch({ type: 'StoredChatOpened', object: chat });
  inbox.close();
  expect(chatStore().isChatOpen).toBe(true);
  // Once closed, the inbox may still be called by someone who kept its refresh function; no new
  // request may come of it.
  const requests = asked.length;
  inbox.refreshMessageList();
  expect(asked).toHaveLength(requests);
});

// The name toString exists on every plain object, so it shows that tabs are looked up in the list
// and not as keys of a record.
test.each([
  [
    { tab: 'archieved', page: '3' },
    { tab: 'archieved', page: 3 },
  ],
  [
    { tab: 'toString', page: -1 },
    { tab: 'received', page: 1 },
  ],
  [undefined, { tab: 'received', page: 1 }],
])('the parameters %j open %j', (params, place) => {
  expect(placeOf(params)).toEqual(place);
});
