import { useEffectEvent, useLayoutEffect } from 'react';
import { useRoute } from '@/navigation/router';
import { type List, type ListAnswer, type ListPlace, useList } from './useList';

/**
 * The list of a screen whose route names tab and page, as tabs, links and the page control do:
 *
 * ```tsx
 * const list = useRoutedList(placeOf, ({ tab, page }) => requests[tab](page));
 * <ListScreen list={list} routeName="Visits" … />
 * ```
 *
 * `placeOf` checks the route's parameters, which come from links and pushes too. `list.place` is what is shown;
 * it may be another page than the route's when that one got empty.
 */
export function useRoutedList<Place extends ListPlace, Answer extends ListAnswer>(
  placeOf: (params: Record<string, unknown> | undefined) => Place,
  load: (place: Place) => Promise<Answer>,
): List<Place, Answer> {
  const { params } = useRoute();
  const list = useList(placeOf(params), load);
  const follow = useEffectEvent((asked: typeof params) => list.open(placeOf(asked)));
  useLayoutEffect(() => follow(params), [params]);
  return list;
}
