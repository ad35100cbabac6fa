import { api } from '@/api/api';
import { type BadgeCounts, badgeCountsOf } from '@/components/account/tabBar/badgeCounts';
import { store } from '@/store/store';

const pause = 60_000;

/** Keeps the badges as the server counts them: every minute, and whenever a screen or a live event asks. */
export function createBadgeRefresh(change: (next: (counts: BadgeCounts) => BadgeCounts) => void) {
  let isRunning = false;

  async function fetchCounts() {
    const { data } = await api.count.get.MeCounts();
    // The member may have left meanwhile: the next one gets nothing of theirs. And even a successful answer
    // can lack its record.
    if (!isRunning || !data) return;
    store.dispatch({ type: 'SET_USER_COUNTS', object: data });
    change(() => badgeCountsOf(data));
  }
  /** Counts that an event brought along change their two badges; otherwise the server is asked. */
  function refresh(_force = false, known?: Pick<BadgeCounts, 'messages' | 'notifications'>): void {
    if (!isRunning) return;
    if (known) {
      const { messages, notifications } = known;
      change((counts) => ({ ...counts, messages, notifications }));
      return;
    }
    // The next minute tries again.
    fetchCounts().catch(() => {});
  }
  return {
    refresh,
    start(): () => void {
      isRunning = true;
      refresh();
      const timer = setInterval(refresh, pause);
      return () => {
        isRunning = false;
        clearInterval(timer);
      };
    },
  };
}
