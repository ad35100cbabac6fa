/*
 * Sends events through handleLiveEvent against the store and checks which of the stored callbacks
 * run and which banners are asked for. Tests put a route, an open chat or an inbox into the store
 * first where it matters, because the handlers read them at the moment an event arrives. Mocks
 * take the place of reloads, counts and the logout.
 */
import type { ConversationRow } from '@/api/records';
import * as logout from '@/member/logout';
import { store } from '@/store/store';
import { logIn } from '@/store/testMember';
import { handleLiveEvent } from './liveEvents';

/**
 * The spy takes the call in place of the real logout, so an order to log out can be counted
 * without being carried out.
 */
const logOut = jest.spyOn(logout, 'LogoutTheUser').mockResolvedValue();
const refreshCounts = jest.fn();
const reloadChat = jest.fn();
const reloadInbox = jest.fn();
const showTyping = jest.fn();
const banners: string[] = [];

/**
 * One record serves messages, visits and likes: it has the fields that their handlers read.
 */
const message = {
  menu_count_unread_message_count: 7,
  menu_count_unseen_notifications_count: 2,
  sender_user_id: 1002,
  other_user_name: 'Mehmet',
  image: '',
  message_text_short: 'Merhaba',
  get_profile_pointer: 'profile',
  get_message_pointer: 'message',
};
const arrive = (event: string, data: unknown) =>
  handleLiveEvent(event, data, ({ notificationType }) => banners.push(notificationType));
const standOn = (name: string, subName = '') =>
  store.dispatch({ type: 'SetCurrentRouteIdentifier', object: { name, subName } });
const openChatWith = (otherUserId: number) =>
  store.dispatch({
    type: 'StoredChatOpened',
    object: {
      otherUserId,
      getMessagesFunction: reloadChat,
      triggerOtherUserIsTypingFunction: showTyping,
    },
  });

// Store and mocks outlive a test. clearAllMocks forgets the calls but keeps the logout's mocked
// result, and banners is emptied in place because arrive pushes into that same array.
beforeEach(() => {
  jest.clearAllMocks();
  banners.length = 0;
  logIn();
  store.dispatch({ type: 'FunctionsRefreshCounts', object: refreshCounts });
  store.dispatch({ type: 'StoredChatClosed', object: {} });
});

test('a message reloads the chat it belongs to, else announces itself; the badges always change', () => {
  standOn('Chat');
  openChatWith(1002);
  arrive('wsm_new_message', message);
  expect(reloadChat).toHaveBeenCalledTimes(1);
  expect(banners).toEqual([]);

  // A chat is still on screen, but with 1003, so the message from 1002 gets a banner and no
  // reload.
  openChatWith(1003);
  arrive('wsm_new_message', message);
  expect(reloadChat).toHaveBeenCalledTimes(1);
  expect(banners).toEqual(['message']);

  store.dispatch({ type: 'StoredInboxOpened', object: { function: reloadInbox } });
  standOn('Message', 'received');
  arrive('wsm_new_message', message);
  expect(reloadInbox).toHaveBeenCalledTimes(1);
  expect(banners).toEqual(['message', 'message']);
  // Three messages arrived, the first without a banner, and each passed its counts on.
  expect(refreshCounts.mock.calls).toEqual(
    Array(3).fill([true, { messages: 7, notifications: 2 }]),
  );
});

test('a like shows in its own badge, too, which only the server can count', () => {
  arrive('wsm_new_like', message);
  // The first call carries the event's two counts; the second carries none, as the event has no
  // number for likes.
  expect(refreshCounts.mock.calls).toEqual([[true, { messages: 7, notifications: 2 }], [true]]);
  expect(banners).toEqual(['like']);
});

test.each(['wsm_new_message', 'wsm_new_visit', 'wsm_new_like'])(
  'a broken %s draws nothing that is no text, and asks for the counts',
  (event) => {
    standOn('Home');
    for (const broken of [undefined, null, {}, [], 7, true]) {
      // Every field gets the same broken value, so no handler can lean on a good one.
      const data = Object.fromEntries(Object.keys(message).map((field) => [field, broken]));
      const shown = jest.fn();
      handleLiveEvent(event, data, shown);
      expect(shown).toHaveBeenCalledWith(
        expect.objectContaining({ image: '', textTop: '', textBottom: '' }),
      );
    }
    expect(refreshCounts).toHaveBeenCalledWith(true, undefined);
  },
);

test('a member who read the messages changes the open chat, and no other', () => {
  standOn('Chat');
  arrive('wsm_read_message', { read_user_id: 1002 });
  openChatWith(1002);
  arrive('wsm_read_message', { read_user_id: 1003 });
  expect(reloadChat).not.toHaveBeenCalled();
  // An id may come as text: '1002' is parsed before it is compared.
  arrive('wsm_read_message', { read_user_id: '1002' });
  expect(reloadChat).toHaveBeenCalledTimes(1);
});

test('a typing member shows in their chat, or in their row of the received messages', () => {
  const row = (user_id: number) =>
    ({ receiver_user: { user_id }, message_text_short: 'Merhaba' }) as ConversationRow;
  const messagesArray = [row(1002), row(1003)];
  const put = jest.fn();
  const typing = { typing_user_id: 1002, sender_user_id: 1002 };
  store.dispatch({
    type: 'StoredInboxOpenedPutMessages',
    object: { messagesArray, function: put },
  });
  standOn('Message', 'sent');
  arrive('wsm_user_is_typing', typing);
  expect(put).not.toHaveBeenCalled();

  standOn('Message', 'received');
  arrive('wsm_user_is_typing', typing);
  expect(put).toHaveBeenCalledWith([
    { ...row(1002), message_text_short: 'yazıyor...' },
    messagesArray[1],
  ]);
  // The typing text goes into a copy; the row that was stored stays as it was.
  expect(messagesArray[0]).toEqual(row(1002));

  standOn('Chat');
  openChatWith(1002);
  arrive('wsm_user_is_typing', typing);
  expect(showTyping).toHaveBeenCalledTimes(1);
});

test('an order to log out counts for its own member alone', () => {
  // Here ids are compared strictly, so the text '1001' doesn't log member 1001 out.
  for (const user_id of ['1001', 1002]) arrive('wsm_logout', { user_id });
  arrive('wsm_logout', null);
  expect(logOut).not.toHaveBeenCalled();
  arrive('wsm_logout', { user_id: 1001 });
  expect(logOut).toHaveBeenCalledTimes(1);
});
