import { AppState } from 'react-native';
import { onLineBack } from './device/onLineBack';

const firstPause = 3_000;

/**
 * Does again what nobody but the app has asked for, until it is told to stop: after pauses that double, and as soon
 * as the line is back. Nothing is tried while the member uses another app.
 */
export function createRetries(run: () => unknown, longestPause = 60_000) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = firstPause;
  let stopListening: (() => void) | undefined;

  function rest() {
    clearTimeout(timer);
    timer = undefined;
    stopListening?.();
    stopListening = undefined;
  }
  function tryAgain() {
    rest();
    run();
  }
  function wait(time: number) {
    timer = setTimeout(
      () => (AppState.currentState === 'background' ? wait(firstPause) : tryAgain()),
      time,
    );
  }
  function whenOnline() {
    stopListening ??= onLineBack(tryAgain);
  }

  return {
    /** It has failed. What waits for its next try already goes on waiting. */
    later() {
      if (timer) return;
      whenOnline();
      wait(pause);
      pause = Math.min(2 * pause, longestPause);
    },
    /** It has failed, and the member can try it again: only the line's return does it for them. */
    whenOnline,
    /** It has worked, or nobody waits for it any more. */
    stop() {
      rest();
      pause = firstPause;
    },
  };
}
