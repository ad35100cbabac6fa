/*
 * Checks how messages are grouped, timed and headed by day in a chat. The helpers build messages
 * around one fixed local noon, so no case depends on the day or time zone of the run.
 */
import type { ChatBubbleMessage } from './messages';
import {
  ChatBubbleAdjacentConnectionDecider,
  dayLabel,
  GenerateTimeStringFromCreatedAt,
  threadRows,
} from './threadRows';

/**
 * Each message gets its own id, since threadRows makes row keys of ids and the test for keys
 * counts them.
 */
let lastId = 0;
const message = (
  createdAt: Date,
  sender = 1001,
  changes: Partial<ChatBubbleMessage> = {},
): ChatBubbleMessage => {
  lastId += 1;
  return {
    _id: lastId,
    user: { _id: sender, name: '', avatar: '' },
    createdAt,
    text: 'Merhaba',
    isUnread: false,
    isPending: false,
    isDeleted: false,
    quote: null,
    type: 'message',
    isSuperLike: false,
    ...changes,
  };
};
const noon = new Date(2025, 4, 10, 12);
const after = (ms: number, from = noon) => new Date(from.getTime() + ms);

// The pause counts as short up to and including 300,000 ms. Midnight parts two messages even when
// only two minutes lie between them, and a photo parts them only while it is shown.
test.each([
  ['five minutes later', message(noon), message(after(300_000)), true],
  ['a moment more', message(noon), message(after(300_001)), false],
  ['somebody else', message(noon), message(after(1_000), 1002), false],
  [
    'across midnight',
    message(new Date(2025, 4, 10, 23, 59)),
    message(new Date(2025, 4, 11, 0, 1)),
    false,
  ],
  ['a photo', message(noon, 1001, { image: 'photo' }), message(after(1_000)), false],
  [
    'a deleted photo',
    message(noon, 1001, { image: 'photo', isDeleted: true }),
    message(after(1_000)),
    true,
  ],
  ['nothing', message(noon), {}, false],
])('a bubble and the next one: %s', (_, current, next, isJoined) => {
  expect(ChatBubbleAdjacentConnectionDecider(current, next).connectWithNextMessage).toBe(isJoined);
});

test('times are as a clock shows them', () => {
  const timeOf = (hours: number, minutes: number) =>
    GenerateTimeStringFromCreatedAt({ createdAt: new Date(2025, 0, 1, hours, minutes) });
  expect([timeOf(9, 5), timeOf(14, 30), timeOf(0, 0)]).toEqual(['9:05', '14:30', '0:00']);
  expect(GenerateTimeStringFromCreatedAt()).toBe('');
});

// Oldest first these are 9 May 12:00, 10 May 12:00 and 9 May 16:00. The last is earlier than the
// day already open, so it gets no heading and stands under 10 May.
test('each day has its heading once, also with a phone whose clock is late', () => {
  const yesterday = after(-24 * 3_600_000);
  const newestFirst = [message(after(-20 * 3_600_000)), message(noon), message(yesterday)];
  const rows = threadRows(newestFirst, true);
  expect(rows.map(({ kind }) => kind)).toEqual([
    'day',
    'message',
    'day',
    'message',
    'message',
    'typing',
  ]);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
  expect(rows[3]).toMatchObject({ message: newestFirst[1], next: newestFirst[0] });
});

// The year appears only when it differs from that of noon, and an unknown language falls back to
// Turkish.
test.each([
  ['turkish', noon, 'Bugün'],
  ['german', after(-24 * 3_600_000), 'Gestern'],
  ['english', new Date(2025, 2, 3), 'March 3'],
  ['german', new Date(2024, 2, 3), '3. März 2024'],
  ['another', new Date(2025, 2, 3), '3 Mart'],
])('a day in %s', (language, day, label) => {
  expect(dayLabel(day, language, noon)).toBe(label);
});
