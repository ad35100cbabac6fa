/*
 * Renders useLiveInbox with rows given by hand and sends typing events through the real store and
 * handleLiveEvent. The hook puts its shown rows and an editing function into the store, and the
 * tests read back the rows it returns. Rerendering with other items or another tab stands for a
 * fresh answer or a change of tab. Events and passing time are wrapped in act, so that state and
 * effects are settled before the result is read.
 */
import { act, renderHook } from '@testing-library/react-native';
import { handleLiveEvent } from '@/components/notifications/liveEvents';
import { store } from '@/store/store';
import type { ConversationListItem } from '../ConversationObject';
import type { InboxTab } from './inboxTabs';
import { conversationRow } from './testRows';
import { useLiveInbox } from './useLiveInbox';

// Without a navigator there is no focus, so the effect runs on mount and whenever its callback
// changes. React is required inside because jest lifts this call above the imports.
jest.mock('@/navigation/router', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});

/**
 * One function for all renders: the hook compares it by identity to tell whether the place in the
 * store is still its own.
 */
const refresh = jest.fn();
const open = (items: ConversationListItem[], tab: InboxTab = 'received') =>
  renderHook(
    (shown: { items: ConversationListItem[]; tab: InboxTab }) =>
      useLiveInbox(shown.tab, shown.items, refresh),
    {
      initialProps: { items, tab },
    },
  );
const previews = ({ result }: ReturnType<typeof open>) =>
  result.current.items.map((row) => row.message_text_short);
const types = (userId: number) =>
  act(() =>
    handleLiveEvent(
      'wsm_user_is_typing',
      { typing_user_id: userId, sender_user_id: userId },
      () => {},
    ),
  );
const pass = (duration: number) => act(() => jest.advanceTimersByTime(duration));
const chatStore = () => store.getState().chatStore;

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({
    type: 'SetCurrentRouteIdentifier',
    object: { name: 'Message', subName: 'received' },
  });
});
afterEach(() => jest.useRealTimers());

test('two members typing at once both show, each for 20 seconds after their last sign', () => {
  const rows = [conversationRow(1002), conversationRow(1003), conversationRow(1004)];
  const inbox = open(rows);
  types(1002);
  pass(15_000);
  types(1003);
  expect(previews(inbox)).toEqual(['yazıyor...', 'yazıyor...', 'Merhaba']);
  expect(inbox.result.current.items[2]).toBe(rows[2]);
  pass(5_000);
  expect(previews(inbox)).toEqual(['Merhaba', 'yazıyor...', 'Merhaba']);
  types(1003);
  // The timer of the first mark of 1003 runs out on the way, at 35 s. It removes only the mark it
  // was set for, so the newer one from 20 s lasts until 40 s.
  pass(19_000);
  expect(previews(inbox)).toEqual(['Merhaba', 'yazıyor...', 'Merhaba']);
  pass(1_000);
  expect(previews(inbox)).toEqual(['Merhaba', 'Merhaba', 'Merhaba']);
});

test('a message that has arrived is typed no more, others go on', () => {
  const inbox = open([conversationRow(1002), conversationRow(1003)]);
  types(1002);
  types(1003);
  const arrived = { message_text_short: 'Nasılsın?', unread_message_count: 1 };
  const items = [conversationRow(1003, arrived), conversationRow(1002)];
  inbox.rerender({ items, tab: 'received' });
  expect(previews(inbox)).toEqual(['Nasılsın?', 'yazıyor...']);
  // Typing is kept by conversation, not by member: conversationRow gives member 1002 the
  // conversation 50,000 + 1002 = 51,002.
  expect([...inbox.result.current.typingIn]).toEqual([51_002]);
  // Marks are shown on the received tab only; elsewhere the items come back as they were given.
  inbox.rerender({ items, tab: 'new' });
  expect(previews(inbox)).toEqual(['Nasılsın?', 'Merhaba']);
});

test('the inbox follows new messages above an open chat and withdraws only itself', () => {
  const chat = {
    otherUserId: 1002,
    getMessagesFunction: jest.fn(),
    triggerOtherUserIsTypingFunction: jest.fn(),
  };
  store.dispatch({ type: 'StoredChatOpened', object: chat });
  const inbox = open([]);
  expect(chatStore()).toMatchObject({ isChatOpen: false, refreshInboxFunction: refresh });
  inbox.rerender({ items: [], tab: 'sent' });
  expect(chatStore().refreshInboxFunction).toBeUndefined();

  // The chat has taken the place in the store, so the cleanup on unmount finds a function other
  // than its own and must leave the chat open.
  store.dispatch({ type: 'StoredChatOpened', object: chat });
  inbox.unmount();
  expect(chatStore().isChatOpen).toBe(true);
});
