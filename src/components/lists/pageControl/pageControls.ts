import type { PaginationObject } from './PaginationObject';

export type PageKind = 'first' | 'previous' | 'next';
type PageControls = {
  /** The arrows, in their places around the label. */
  before: PageKind[];
  after: PageKind[];
  /** Where the label leads; between the first and the last page it only says where one is. */
  label?: Exclude<PageKind, 'first'>;
};

/** What the page control offers on a page; undefined when there is nothing to turn. */
export function pageControls(pages: PaginationObject): PageControls | undefined {
  const { currentPage, nextPage, showPagination, showNextPage } = pages;
  if (!showPagination && !showNextPage) return undefined;
  if (currentPage === 1) return { before: [], after: [], label: 'next' };
  return {
    before: [...(currentPage > 2 ? (['first'] as const) : []), 'previous'],
    after: nextPage === -1 ? [] : ['next'],
    label: showNextPage ? undefined : 'previous',
  };
}

/** The page that a press leads to; undefined when the server named none. */
export function targetPage(pages: PaginationObject, kind: PageKind): number | undefined {
  const page: unknown = { first: 1, previous: pages.previousPage, next: pages.nextPage }[kind];
  // Some answers hold a flag in the number's place.
  if (typeof page === 'boolean') return 1;
  return typeof page === 'number' && page >= 1 ? page : undefined;
}
