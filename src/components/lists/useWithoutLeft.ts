import { useEffect, useEffectEvent } from 'react';
import { type Leaving, useHasPending, useRemaining } from '@/member/marks';
import type { List, ListAnswer, ListPlace } from './useList';

type MemberAnswer = ListAnswer<{ user_id: number }>;

/**
 * The list without members who have left since. A page of which nobody remains is loaded again, as soon as the
 * server knows it: others may have moved up, or the page before opens.
 */
export function useWithoutLeft<Place extends ListPlace, Answer extends MemberAnswer>(
  list: List<Place, Answer>,
  leaving: Leaving,
): List<Place, Answer> {
  const items = useRemaining<Answer['items'][number]>(list.items, leaving);
  const isEmptied = items.length === 0 && list.items.length > 0;
  const isKnown = !useHasPending(list.items, leaving);
  const reload = useEffectEvent(() => list.reload());
  useEffect(() => {
    if (isEmptied && isKnown) void reload();
  }, [isEmptied, isKnown]);
  if (!isEmptied) return { ...list, items };
  const { place, pages, open } = list;
  return { phase: 'loading', place, items, pages, open, reload: list.reload };
}
