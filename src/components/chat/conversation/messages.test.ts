/*
 * Checks how thread records turn into chat bubbles and how a reload is merged into the list
 * already shown. Records come from `threadMessage` with a few fields overridden, pass through the
 * real formatter and are compared by content or by the order of their ids. The crash report and
 * the alert are replaced with spies, so that calls can be counted and the payload read.
 */
import type { ThreadMessage } from '@/api/records';
import * as dialogs from '@/platform/screen/dialogs';
import * as crashReports from '@/platform/services/crashReports';
import { mergeFreshMessages, messageFormatterForChatList } from './messages';
import { fromOther, logIn, me, other, threadMessage } from './testMessages';

const report = jest.spyOn(crashReports, 'notifyBugsnagAboutError').mockImplementation();
const alert = jest.spyOn(dialogs, 'showAlert').mockImplementation();
const idsOf = (list: { _id: number }[]) => list.map(({ _id }) => _id);

beforeAll(() => logIn(me));

test('messages become bubbles, newest first; only an own photo can be deleted', () => {
  const picture_details = {
    isactive: 1 as const,
    picture_url: 'https://pictures/1',
    message_deleted_text: 'Gone',
    pictures_in_message_id: '31' as unknown as number,
  };
  const photo = { type: 'photo' as const, message_text: '', picture_details };
  const deleted = { ...photo, picture_details: { ...picture_details, isactive: 0 as const } };
  // The records go in oldest first and come out reversed, so `gone` is message 5 and `plain` is
  // message 1.
  const [gone, theirs, mine, quoting, plain] = messageFormatterForChatList([
    threadMessage(1, { is_unread: true }),
    threadMessage(2, { type: 'quote', quote: '{"quoteVersion":2,"quoteType":"feedText"}' }),
    threadMessage(3, photo),
    threadMessage(4, { ...photo, ...fromOther }),
    threadMessage(5, deleted),
  ]);
  expect(plain).toMatchObject({ _id: 1, user: { _id: me }, text: 'text 1', isUnread: true });
  // The record counts in seconds and a Date in milliseconds: 1,760,000,001 times 1000.
  expect(plain?.createdAt.getTime()).toBe(1_760_000_001_000);
  expect(quoting).toMatchObject({ text: 'text 2', type: 'quote', quote: { CanBeShown: true } });
  expect(mine).toMatchObject({
    image: 'https://pictures/1',
    deleteMessage: {
      receiver_user_id: other,
      conversation_message_id: 3,
      conversation_id: 5,
      pictures_in_message_id: 31,
    },
  });
  expect(theirs).toMatchObject({ user: { _id: other }, image: 'https://pictures/1' });
  // For a photo from the other member the record's `user_id` is the reader's own, and the
  // formatter returns before it builds `deleteMessage`.
  expect(theirs).not.toHaveProperty('deleteMessage');
  expect(gone).toMatchObject({ text: 'Gone', isDeleted: true });
  expect(gone).not.toHaveProperty('image');
  expect(report).not.toHaveBeenCalled();
});

test('an unreadable message costs only itself, and is reported once, without what was written', () => {
  const broken = (id: number, changes: object) =>
    threadMessage(id, { message_text: 'secret', ...changes });
  const items = [
    threadMessage(10),
    broken(11, { type: 'photo', picture_details: undefined }),
    broken(12, { sender_info: undefined }),
    broken(13, { timestamp: {} }),
    broken(14, { message_text: { secret: 'secret' } }),
    null as unknown as ThreadMessage,
    threadMessage(15, { type: 'quote', quote: '{broken' }),
  ];
  expect(idsOf(messageFormatterForChatList(items))).toEqual([15, 10]);
  // The second pass drops the same records again, but their ids are remembered by now, so the
  // counts below stay at one.
  expect(idsOf(messageFormatterForChatList(items))).toEqual([15, 10]);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledTimes(1);
  const [error, , payload] = report.mock.calls[0] ?? [];
  expect(payload).toContainEqual({ conversation_message_id: 11, type: 'photo' });
  expect(JSON.stringify(payload) + String(error)).not.toContain('secret');
});

// Ids are listed oldest first in the two inputs and newest first in the result. With 1 to 4 shown
// and 2 and 4 fresh, the oldest fresh one is 2: only 1 is older and stays, while 3 should have
// been in the answer and goes.
test.each([
  ['a new message comes in front', [1, 2, 3], [1, 2, 3, 4], [4, 3, 2, 1]],
  ['older ones than the answer holds stay', [1, 2, 3, 4], [3, 4, 5], [5, 4, 3, 2, 1]],
  ['a deleted one leaves', [1, 2, 3, 4], [2, 4], [4, 2, 1]],
  ['a deleted conversation leaves', [1, 2, 3], [], []],
])('after a reload %s', (_, shown, fresh, expected) => {
  const listOf = (ids: number[]) => messageFormatterForChatList(ids.map((id) => threadMessage(id)));
  expect(idsOf(mergeFreshMessages(listOf(shown), listOf(fresh)))).toEqual(expected);
});
