import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { pageOf } from '@/components/lists/pageOf';
import { useList } from '@/components/lists/useList';
import { useWithoutLeft } from '@/components/lists/useWithoutLeft';
import { loadMembers } from '@/member/marks';
import { useRoute } from '@/navigation/router';
import { store } from '@/store/store';
import { createFilters } from './createFilters';
import { repeatSearch, type SearchRoute, startSearch } from './lastSearch';
import type { SearchOrder } from './searchOrders';
import type { Filters } from './searchParameters';

const leaving = { blocked: true };

/** The search screen's members, filters and order. */
export function useSearch() {
  const { params } = useRoute<'Search'>();
  const [filters, setFilters] = useState<Filters>();
  const [source] = useState(() => createFilters(setFilters));
  const [searchOrder, setSearchOrder] = useState<SearchOrder>('notmatter');
  /** Numbers the searches, so that the same page can be asked for anew; 0 when the screen has gone. */
  const latest = useRef(1);
  /** The search that the filters were last loaded for: another page that it leads to needs them no more. */
  const filtered = useRef(0);

  const loaded = useList(
    { tab: 'search', page: pageOf(params), search: 1, isOpened: true, order: searchOrder },
    async ({ page, search, isOpened, order }) => {
      if (!source.current() || (isOpened && search !== filtered.current)) await source.load();
      filtered.current = search;
      if (search !== latest.current) throw new Error('Another search has begun.');
      const criteria = JSON.stringify(source.current()?.filterParameters ?? []);
      return loadMembers(leaving, () => repeatSearch(page, order, criteria));
    },
  );
  const list = useWithoutLeft(loaded, leaving);
  useEffect(
    () => () => {
      latest.current = 0;
    },
    [],
  );

  function load(page: number, isOpened = false, order = searchOrder) {
    latest.current += 1;
    list.open({ tab: 'search', page, search: latest.current, isOpened, order });
  }

  // The page control always loads, also the page that the route names already.
  const opened = useRef(params);
  const follow = useEffectEvent((asked: typeof params) => {
    if (asked === opened.current) return;
    opened.current = asked;
    const page = pageOf(asked);
    if (asked?.isRefresh === true || page !== list.place.page) load(page, true);
  });
  useLayoutEffect(() => follow(params), [params]);

  return {
    list,
    /** Missing until the server has sent them. */
    filters,
    source,
    searchOrder,
    start(route: SearchRoute, criteria: string) {
      startSearch(route, searchOrder, criteria);
      load(1);
    },
    sort(order: SearchOrder) {
      setSearchOrder(order);
      store.dispatch({ type: 'ChangeSearchOrder', object: { newOrder: order } });
      load(1, false, order);
    },
  };
}

export type Search = ReturnType<typeof useSearch>;
