import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { api } from '@/api/api';
import type { NotificationItem } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { useRecord } from '@/components/lists/useRecord';
import { store } from '@/store/store';

type Answer = Awaited<ReturnType<typeof api.notifications.get.MeNotifications>>;
/** What has been loaded below a first page; another first page begins anew. */
type Further = {
  first: Answer | undefined;
  items: NotificationItem[];
  page: number;
  phase: 'more' | 'loading' | 'failed' | 'end';
};

const begin = (first: Answer | undefined): Further => ({
  first,
  items: [...(first?.items ?? [])],
  page: 1,
  phase: first?.items?.length ? 'more' : 'end',
});

/** The first page has been seen; the badges follow. Whether the server takes note of it is not the member's care. */
function markSeen(newest: number): void {
  toldByCaller(() => api.notifications.put.MeNotificationsSeen(newest))
    .then(() => store.getState().functions.refreshCounts?.(true))
    .catch(() => {});
}

/** The member's notifications, page by page as they scroll. */
export function useNotifications() {
  const { phase, answer, error, reload } = useRecord('notifications', () =>
    api.notifications.get.MeNotifications(1),
  );
  const beginning = useMemo(() => begin(answer), [answer]);
  const [kept, setKept] = useState(beginning);
  const further = kept.first === answer ? kept : beginning;
  const latest = useRef(further);
  latest.current = further;

  const newest = answer?.items?.[0]?.notifications_id;
  useEffect(() => {
    if (answer && newest !== undefined) markSeen(newest);
  }, [answer, newest]);

  const loadMore = useCallback(async () => {
    if (latest.current.phase === 'loading' || latest.current.phase === 'end') return;
    const { first } = latest.current;
    const change = (next: Partial<Further>) => {
      // A newer first page, or another member's, has taken the place of this one.
      if (latest.current.first !== first) return false;
      latest.current = { ...latest.current, ...next };
      setKept(latest.current);
      return true;
    };
    change({ phase: 'loading' });
    for (;;) {
      const { items, page } = latest.current;
      let loaded: readonly NotificationItem[];
      try {
        const request = toldByCaller(() => api.notifications.get.MeNotifications(page + 1));
        loaded = (await request).items ?? [];
      } catch {
        change({ phase: 'failed' });
        return;
      }
      // Newer entries have pushed some of the shown ones onto the next page.
      const known = new Set(items.map(({ notifications_id }) => notifications_id));
      const added = loaded.filter(({ notifications_id }) => !known.has(notifications_id));
      const isOver = loaded.length === 0;
      const isAnswered = isOver || added.length > 0;
      const next = { items: [...items, ...added], page: isOver ? page : page + 1 };
      const isWanted = change({ ...next, ...(isAnswered && { phase: isOver ? 'end' : 'more' }) });
      if (isAnswered || !isWanted) return;
    }
  }, []);

  return { phase, error, reload, items: further.items, further: further.phase, loadMore };
}
