import { useEffect, useEffectEvent, useState } from 'react';
import { type Leaving, useHasPending, useRemaining } from '@/member/marks';
import type { List, ListAnswer, ListPlace } from './useList';

type MemberAnswer = ListAnswer<{ user_id: number }>;

/**
 * The list without members who have left since. A page of which nobody remains is loaded again, as soon as the
 * server knows it: others may have moved up, or the page before opens. Until that works, the list says that it failed.
 */
export function useWithoutLeft<Place extends ListPlace, Answer extends MemberAnswer>(
  list: List<Place, Answer>,
  leaving: Leaving,
): List<Place, Answer> {
  const items = useRemaining<Answer['items'][number]>(list.items, leaving);
  const isEmptied = items.length === 0 && list.items.length > 0;
  const isKnown = !useHasPending(list.items, leaving);
  /** The answer in whose place no other one could be had. */
  const [stale, setStale] = useState<Answer>();
  const { answer, place, pages, open } = list;
  const reload = async () => {
    setStale(undefined);
    await list.reload();
    setStale(answer);
  };
  const follow = useEffectEvent(reload);
  useEffect(() => {
    if (isEmptied && isKnown) void follow();
  }, [isEmptied, isKnown]);
  if (!isEmptied) return { ...list, items };
  const shown = { place, items, pages, open, reload };
  return stale === answer
    ? { ...shown, phase: 'failed', error: undefined }
    : { ...shown, phase: 'loading' };
}
