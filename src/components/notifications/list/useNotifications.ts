import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { api } from '@/api/api';
import type { NotificationItem } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { createOwnRetries } from '@/components/lists/createOwnRetries';
import { useRecord } from '@/components/lists/useRecord';
import { useRemaining } from '@/member/marks';
import { useFocusEffect } from '@/navigation/router';
import { store } from '@/store/store';

/** `user_id` is the sender's, as in lists of members. */
type Row = NotificationItem & { user_id: number };
/** What has been loaded below a first page; another first page begins anew. */
type Further = {
  first: readonly Row[] | undefined;
  items: readonly Row[];
  page: number;
  phase: 'more' | 'loading' | 'failed' | 'end';
};

const noRows: readonly Row[] = [];
const begin = (first: readonly Row[] | undefined): Further => ({
  first,
  items: first ?? noRows,
  page: 1,
  phase: first?.length ? 'more' : 'end',
});

const longestPause = 30_000;
const leaving = { blocked: true };

async function load(page: number): Promise<Row[]> {
  const { items } = await api.notifications.get.MeNotifications(page);
  return (items ?? []).map((item) => ({ ...item, user_id: item.sender_info.user_id }));
}

/** The first page has been seen; the badges follow. Whether the server takes note of it is not the member's care. */
function markSeen(newest: number): void {
  toldByCaller(() => api.notifications.put.MeNotificationsSeen(newest))
    .then(() => store.getState().functions.refreshCounts?.(true))
    .catch(() => {});
}

/** The member's notifications, page by page as they scroll; `isAtEnd` tells whether they still wait for more. */
export function useNotifications(isAtEnd: () => boolean) {
  const { phase, answer, error, reload } = useRecord('notifications', () => load(1));
  const beginning = useMemo(() => begin(answer), [answer]);
  const [kept, setKept] = useState(beginning);
  const further = kept.first === answer ? kept : beginning;
  const latest = useRef(further);
  latest.current = further;

  const newest = answer?.[0]?.notifications_id;
  const marked = useRef<typeof answer>(undefined);
  useFocusEffect(
    useCallback(() => {
      // What comes while another screen is in front counts as seen when the member is back.
      if (!answer || newest === undefined || marked.current === answer) return;
      marked.current = answer;
      markSeen(newest);
    }, [answer, newest]),
  );

  const retries = useRef<ReturnType<typeof createOwnRetries>>(undefined);
  /** After a failure nobody asks below this page but the member themselves, and the next try. */
  const failed = useRef<Further['first']>(undefined);
  const loadMore = useCallback(async () => {
    if (latest.current.phase === 'loading' || latest.current.phase === 'end') return;
    if (failed.current && failed.current === latest.current.first) return;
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
      let loaded: readonly Row[];
      try {
        loaded = await toldByCaller(() => load(page + 1));
      } catch {
        if (!change({ phase: 'failed' })) return;
        failed.current = first;
        retries.current?.later();
        return;
      }
      retries.current?.stop();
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

  const tryAgain = useCallback(() => {
    failed.current = undefined;
    void loadMore();
  }, [loadMore]);
  useEffect(() => {
    const tries = createOwnRetries(() => {
      failed.current = undefined;
      if (isAtEnd()) void loadMore();
    }, longestPause);
    retries.current = tries;
    return () => {
      tries.stop();
      retries.current = undefined;
    };
  }, [isAtEnd, loadMore]);

  const items = useRemaining(further.items, leaving);
  const isEmptied = items.length === 0 && further.phase === 'more';
  useEffect(() => {
    if (isEmptied) void loadMore();
  }, [isEmptied, loadMore]);

  return { phase, error, reload, items, further: further.phase, loadMore, tryAgain };
}
