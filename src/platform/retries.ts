const firstPause = 3_000;

/** Does again what nobody but the app has asked for, after pauses that double, until it is told to stop. */
export function createRetries(run: () => unknown, longestPause = 60_000) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = firstPause;
  return {
    /** It has failed. What waits for its next try already goes on waiting. */
    later() {
      if (timer) return;
      timer = setTimeout(() => {
        timer = undefined;
        run();
      }, pause);
      pause = Math.min(2 * pause, longestPause);
    },
    /** It has worked, or nobody waits for it any more. */
    stop() {
      clearTimeout(timer);
      timer = undefined;
      pause = firstPause;
    },
  };
}
