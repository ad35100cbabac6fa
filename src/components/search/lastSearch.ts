import { api } from '@/api/api';
import { toldByCaller } from '@/api/services/serviceCall';
import type { SearchStore } from '@/store/slices/searchStore';
import { store } from '@/store/store';
import type { SearchOrder } from './searchOrders';

const { get } = api.search;
const requests = {
  search: get.Search,
  'search/name': get.SearchName,
  'search/word': get.SearchWord,
};
export type SearchRoute = keyof typeof requests;

const save = (object: SearchStore) => store.dispatch({ type: 'SaveLastSearch', object });
const parametersOf = (order: SearchOrder, criteria: string) => ({
  order_by_string: order,
  selected_search_array_json: criteria,
});

/** Begins a new search, which pages, orders and later visits repeat. */
export function startSearch(route: SearchRoute, order: SearchOrder, criteria: string): void {
  store.dispatch({ type: 'ClearSearchStorage' });
  save({ lastSearchType: route, lastSearchParameters: parametersOf(order, criteria) });
}

/** A page of the last search; without one, of the search by these criteria. The caller shows a failure. */
export function repeatSearch(page: number, order: SearchOrder, criteria: string) {
  const { lastSearchType, lastSearchParameters } = store.getState().searchStore;
  const route = lastSearchType || 'search';
  const parameters = lastSearchParameters || parametersOf(order, criteria);
  save({ lastSearchType: route, lastSearchParameters: parameters });
  return toldByCaller(() =>
    requests[route](
      String(parameters.selected_search_array_json),
      parameters.order_by_string,
      page,
    ),
  );
}
