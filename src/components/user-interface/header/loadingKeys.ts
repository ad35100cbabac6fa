/** A request that never says it has ended keeps the bar no longer than this. */
const longestLoading = 10_000;

/** Counts the requests that show the loading bar, each under its key; a key may be pending twice. */
export function createLoadingKeys(onChange: (isLoading: boolean) => void) {
  let pending: { key: string; timer: ReturnType<typeof setTimeout> }[] = [];

  function remove(entry: (typeof pending)[number] | undefined) {
    if (!entry) return;
    clearTimeout(entry.timer);
    pending = pending.filter((other) => other !== entry);
    if (pending.length === 0) onChange(false);
  }
  return {
    showLoading: (key = ''): string => {
      const entry = { key, timer: setTimeout(() => remove(entry), longestLoading) };
      pending = [...pending, entry];
      onChange(true);
      return key;
    },
    hideLoading: (key: string): void => remove(pending.find((entry) => entry.key === key)),
    stop: (): void => {
      for (const { timer } of pending) clearTimeout(timer);
      pending = [];
    },
  };
}
