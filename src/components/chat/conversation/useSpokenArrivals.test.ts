/*
 * Renders the hook with a growing thread and records what it gives the screen reader.
 */
import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { messageFormatterForChatList } from './messages';
import { logIn, me, other, threadMessage } from './testMessages';
import { useSpokenArrivals } from './useSpokenArrivals';

test('only what the other one writes while the chat is open is read out, once', () => {
  logIn(me);
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue();
  const from = (id: number, writer: number) =>
    threadMessage(id, {
      user_id: writer,
      sender_info: { user_id: writer, name: `m${writer}`, profile_picture_url_retina: '' },
    });
  const thread = [from(1, other)];
  const shown = () => messageFormatterForChatList([...thread]);
  // The chat starts empty, as before its thread has loaded. The first message to appear then only
  // sets the mark for later ones, so it stays unspoken although the other member wrote it.
  const { rerender } = renderHook(useSpokenArrivals, {
    initialProps: [] as ReturnType<typeof shown>,
  });
  rerender(shown());
  expect(say).not.toHaveBeenCalled();
  for (const [id, writer] of [
    [2, me],
    [3, other],
  ] as const) {
    // Message 2 is the member's own and stays silent. The second render has the same newest id, so
    // message 3 is not said again.
    thread.push(from(id, writer));
    rerender(shown());
    rerender(shown());
  }
  expect(say.mock.calls).toEqual([[`m${other}: text 3`]]);
});
