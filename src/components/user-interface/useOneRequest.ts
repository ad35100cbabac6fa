import { useRef, useState } from 'react';
import { QuillhavenError } from '@/api/errors';

/** Milliseconds in which two taps are one double tap, and in which nobody sees yet what has changed. */
const doubleTap = 300;

/**
 * One press, one request. While a request is on its way, further presses do nothing. Neither does the second
 * tap of a double tap, however quickly the answer came, nor a tap on something that has only just come under
 * the finger.
 *
 * ```tsx
 * const { running, run } = useOneRequest();
 * const pass = () =>
 *   run(`pass ${userId}`, async () => {
 *     await api.swipe.post.SwipeLeft(pointer);
 *     await list.reload();
 *   });
 * <VVButton onPress={pass} aria-busy={running === `pass ${userId}`}>…
 * ```
 *
 * Keep it in what stays on screen (the deck, the list), not in the card or row that the answer replaces, and
 * name each request by what it is about. All that happens until the screen shows the result belongs into the
 * function. A failed call has told the member by itself; who has something to take back catches it in there.
 */
export function useOneRequest<Name extends string = string>() {
  const last = useRef({ name: '', isRunning: false, pressedAt: -doubleTap, endedAt: -doubleTap });
  const [running, setRunning] = useState<Name>();

  const isMeant = (name: Name) => {
    const { current } = last;
    const isRecent = (moment: number) => performance.now() - moment < doubleTap;
    if (current.isRunning || isRecent(current.pressedAt)) return false;
    return name === current.name || !isRecent(current.endedAt);
  };

  async function follow(name: Name, request: () => Promise<unknown>) {
    last.current = { name, isRunning: true, pressedAt: performance.now(), endedAt: 0 };
    setRunning(name);
    try {
      await request();
    } catch (failure) {
      if (!(failure instanceof QuillhavenError)) throw failure;
    } finally {
      last.current = { ...last.current, isRunning: false, endedAt: performance.now() };
      setRunning(undefined);
    }
  }

  return {
    /** Names the request that is on its way. */
    running,
    run(name: Name, request: () => Promise<unknown>): void {
      if (isMeant(name)) void follow(name, request);
    },
  };
}
