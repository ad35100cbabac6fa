import { useLayoutEffect, useMemo } from 'react';
import type { Pagination } from '@/api/records';
import type { Loaded } from './loader';
import { type PaginationObject, paginationObjectOf } from './pageControl/PaginationObject';
import { useLoader } from './useLoader';

/** Which list is shown, a tab or a search, and its page from 1. */
export type ListPlace<Tab extends string = string> = { tab: Tab; page: number };

/** What the server's calls for a page of a list resolve with; `data` may hold more. */
export type ListAnswer<Item = unknown> = {
  items: readonly Item[];
  data: { pagination: Pagination };
};
type ItemOf<Answer extends ListAnswer> = Answer['items'][number];

export type List<Place extends ListPlace, Answer extends ListAnswer> = Loaded<Place, Answer> & {
  /** Empty until the phase is "loaded". */
  items: readonly ItemOf<Answer>[];
  /** For the page control. */
  pages: PaginationObject;
  /** Goes to another tab or page; does nothing for the one where the list already is. */
  open: (place: Place) => void;
  /**
   * Loads the page again and keeps the shown one until then, also when that fails. Resolves when the new one is
   * shown. `reload(true)` when the member asked for it: then an alert tells of a failure.
   */
  reload: (isAsked?: boolean) => Promise<void>;
};

const nothing: readonly never[] = [];

/** A later page from which the last row has gone leads to the one before and, if that is empty, too, to the first. */
export const pageBefore = <Place extends ListPlace>(
  place: Place,
  { items, data }: ListAnswer,
  isLed: boolean,
) => {
  if (items.length > 0 || place.page <= 1) return undefined;
  if (isLed) return { ...place, page: 1 };
  const previous = data?.pagination?.previous_page;
  const isBefore = previous >= 1 && previous < place.page;
  return { ...place, page: isBefore ? previous : place.page - 1 };
};

/**
 * A list of the server's, a page at a time, for screens that turn the pages themselves:
 *
 * ```tsx
 * const likes = useList({ tab: 'received', page: 1 }, ({ page }) => api.swipe.get.SwipeReceived(page), {
 *   keepsShown: true,
 * });
 * const next = () => likes.open({ tab: 'received', page: likes.pages.nextPage });
 * ```
 *
 * With `keepsShown` the tiles stay until another page is there. Where the route names tab and page, take
 * `useRoutedList`.
 */
export function useList<Place extends ListPlace, Answer extends ListAnswer>(
  first: Place,
  load: (place: Place) => Promise<Answer>,
  { keepsShown, isInFront }: { keepsShown?: boolean; isInFront?: () => boolean } = {},
): List<Place, Answer> {
  const { state, loader } = useLoader<Place, Answer>(first, {
    async load(place) {
      const answer = await load(place);
      if (!Array.isArray(answer.items)) throw new Error('The answer holds no list.');
      return answer;
    },
    keepsShown,
    isInFront,
    leadsTo: pageBefore,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first place is opened here
  useLayoutEffect(() => loader.open(first), [loader]);
  const pagination = state.answer?.data?.pagination;
  const pages = useMemo(() => paginationObjectOf(pagination), [pagination]);
  return {
    ...state,
    items: state.answer?.items ?? nothing,
    pages,
    open: loader.open,
    reload: loader.reload,
  };
}
