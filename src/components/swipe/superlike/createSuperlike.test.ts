/*
 * Runs super likes against a fake server that counts what is left and records what it carried out.
 * A test can make the next call of an address fail, either before the server acts or after it,
 * which is how lost requests and lost answers are told apart. The cases cover repeated presses,
 * closing at different moments and where the note stands meanwhile. Timers are faked, so the delay
 * after closing can be measured exactly.
 */
import { network } from '@/api/httpClient';
import { changeDraft, draftTo, pendingTo } from '@/components/chat/conversation/outgoing';
import { startAnew } from '@/components/chat/conversation/testMessages';
import { userOf } from '@/components/profile/record/UserModels';
import { store } from '@/store/store';
import { createSuperlike } from './createSuperlike';

jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

/**
 * The fake server answers with an empty pointer, so the note has to go out with this one from the
 * profile.
 */
const user = userOf({ pointers: { user_id: 1002, send_message: 'of the profile' } });
const spend = 'use/superlike';
const write = 'me/conversations/1002';

/** What the server holds, and what happens to the next calls of an address. */
let left: number;
/**
 * Each trouble is used up by the first call that matches its path, so the next attempt gets
 * through.
 */
let troubles: { path: string; isDone: boolean }[];
/**
 * What the server carried out, in order; inventory requests are left out because they change
 * nothing.
 */
let done: string[];
jest.spyOn(network, 'send').mockImplementation(async (config) => {
  const path = config.url.split('v10.2/')[1] ?? '';
  const index = troubles.findIndex((trouble) => trouble.path === path);
  const [trouble] = index < 0 ? [] : troubles.splice(index, 1);
  // A trouble with `isDone` still takes effect here and throws only afterwards, like an answer
  // lost on its way back.
  if (!trouble || trouble.isDone) {
    if (path === spend) left -= 1;
    if (path !== 'me/available-boosts-superlikes') done.push(`${path} ${config.data}`);
  }
  if (trouble) throw new Error('No answer');
  const data = { remaining_superlikes: left, remaining_boost_seconds: 0, send_message_pointer: '' };
  return { status: 200, data: { result_code: 1, data }, headers: {}, config };
});

const onSpent = jest.fn();
const spent = `${spend} {"other_user_id":1002}`;
/**
 * Compared as text, so the order of the keys has to match that of the request body.
 */
const written = (text: string) =>
  `${write} ${JSON.stringify({
    message_text: text,
    send_message_pointer: 'of the profile',
    quote: '',
    is_superlike: true,
  })}`;

// Server and store both begin with 3. The count before the first attempt comes from the store, and
// a lower one on the server later would be taken for a super like already spent.
beforeEach(() => {
  jest.useFakeTimers();
  startAnew();
  left = 3;
  troubles = [];
  done = [];
  onSpent.mockClear();
  store.dispatch({
    type: 'SET_USER_INVENTORY_STATUS',
    object: { ...store.getState().temporaryAppState.userInventory, remaining_superlikes: left },
  });
});

const lost = (path: string) => ({ path, isDone: false });
/** The server did it, but its answer never came. */
const unheard = (path: string) => ({ path, isDone: true });

// The number is how many presses it takes. When the answer to the super like is lost, the server
// goes from 3 to 2; the second press sees 2 < 3 and sends only the note. When the request itself
// is lost, it still finds 3 and spends for the first time.
test.each([
  ['nothing goes wrong', [], 1],
  ['the super like fails', [lost(spend)], 2],
  ['the answer to the super like gets lost', [unheard(spend)], 2],
  ['the note fails', [lost(write)], 2],
  ['both fail', [lost(spend), lost(write)], 3],
])('one super like and one note, however often it takes: %s', async (_, given, presses) => {
  troubles = given;
  const superlike = createSuperlike(user, onSpent);
  // A single space counts as a note: only an empty text sends none.
  superlike.write(' ');
  for (let press = 1; press < presses; press++) expect(await superlike.send()).toBe(false);
  // Two presses at once: the second finds the first still running and gets false without sending
  // anything.
  const last = [superlike.send(), superlike.send()];
  expect(await Promise.all(last)).toEqual([true, false]);
  expect(done).toEqual([spent, written(' ')]);

  // However long the sheet stays open after sending, nothing follows until it is closed.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(onSpent).not.toHaveBeenCalled();
  superlike.close();
  // One millisecond short of the 500 that the closing waits for.
  await jest.advanceTimersByTimeAsync(499);
  expect(onSpent).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(onSpent).toHaveBeenCalledTimes(1);
});

/** Where the note stands: in the sheet, in the chat's composer, or in the chat, on its way or there. */
const places = () => [
  createSuperlike(user, onSpent).restore(),
  draftTo(1002),
  ...pendingTo(1002).map(({ text, isPending }) => [text, isPending]),
];

// Both rounds start with the same note, but only the second loses an answer after the super like
// is spent. That note may have arrived, so it goes to the composer, above the draft, and not back
// into the sheet.
test('the note stands in one place only: in the chat from the press on, and in the sheet again when it never left', async () => {
  changeDraft(1002, 'typed there');
  const superlike = createSuperlike(user, onSpent);
  for (const text of ['M', 'Mer', 'Merhaba']) superlike.write(text);
  expect(places()).toEqual(['Merhaba', 'typed there']);
  for (const [path, ...after] of [
    [spend, 'Merhaba', 'typed there'],
    [write, '', 'Merhaba\ntyped there'],
  ] as const) {
    troubles = [lost(path)];
    const sending = superlike.send();
    // Checked before awaiting: the note has to move into the chat within the press itself.
    expect(places()).toEqual(['', 'typed there', ['Merhaba', true]]);
    await sending;
    expect(places()).toEqual(after);
  }
  // Typing in the sheet again takes the returned note out of the composer and leaves the member's
  // own draft there.
  superlike.write('Merhaba!');
  expect(places()).toEqual(['Merhaba!', 'typed there']);
  await superlike.send();
  expect(places()).toEqual(['', 'typed there', ['Merhaba!', false]]);
});

// After the troubles come whether a send is running at the close, the calls the server carries
// out, how often `onSpent` follows, and the note's final place in sheet and composer.
test.each([
  ['by the member', 'before anything is sent', [], false, [], 0, ['', '']],
  ['by another page', 'before anything is sent', [], false, [], 0, ['Merhaba', '']],
  ['by the member', 'while all goes well', [], true, [spent, written('Merhaba')], 1, ['', '']],
  ['by the member', 'while the super like fails', [lost(spend)], true, [], 0, ['', 'Merhaba']],
  ['by the member', 'while the note fails', [lost(write)], true, [spent], 1, ['', 'Merhaba']],
])('closed %s %s', async (who, _, given, isSent, expected, follows, left) => {
  troubles = given;
  const superlike = createSuperlike(user, onSpent);
  superlike.write('Merhaba');
  // Not awaited, so that the close below falls into the running send.
  if (isSent) void superlike.send();
  // With false, as when another page takes the sheet away, the unsent text is kept for the next
  // sheet.
  superlike.close(who === 'by the member');
  await jest.advanceTimersByTimeAsync(1_000);
  expect(done).toEqual(expected);
  expect(onSpent).toHaveBeenCalledTimes(follows);
  expect(places().slice(0, 2)).toEqual(left);
});

test('closed after a failure it is gone from the chat, too', async () => {
  troubles = [lost(write)];
  const superlike = createSuperlike(user, onSpent);
  superlike.write('Merhaba');
  await superlike.send();
  expect(places()).toEqual(['', 'Merhaba']);
  // Closing by the member gives the note up, so it also disappears from the composer where the
  // failure had put it.
  superlike.close();
  expect(places()).toEqual(['', '']);
});
