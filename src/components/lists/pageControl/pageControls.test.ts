/*
 * Checks the two pure functions behind the page control: which arrows and label a page gets, and
 * which page number a press leads to. Both work on records built by the pages helper, so a case
 * names just what differs from it.
 */
import { DefaultPaginationObject, type PaginationObject } from './PaginationObject';
import { pageControls, targetPage } from './pageControls';

const pages = (change: Partial<PaginationObject>): PaginationObject => ({
  ...DefaultPaginationObject,
  showPagination: true,
  showNextPage: true,
  ...change,
});

test.each([
  ['page 1', { currentPage: 1 }, { before: [], after: [], label: 'next' }],
  [
    'page 2 of 2',
    { currentPage: 2, nextPage: -1, previousPage: 1, showNextPage: false },
    { before: ['previous'], after: [], label: 'previous' },
  ],
  [
    'page 3 of 5',
    { currentPage: 3, nextPage: 4, previousPage: 2 },
    { before: ['first', 'previous'], after: ['next'], label: undefined },
  ],
  ['a single page', { showPagination: false, showNextPage: false }, undefined],
])('%s', (_name, change, controls) => {
  expect(pageControls(pages(change))).toEqual(controls);
});

test('a press leads to a page that exists, or nowhere', () => {
  // The cast lets a flag stand where the type wants a number, as some answers have it; true then
  // leads to page 1, while -1 leads nowhere.
  const odd = { nextPage: true as unknown as number, previousPage: -1 };
  expect(targetPage(pages({ nextPage: 4 }), 'next')).toBe(4);
  expect(targetPage(pages({ currentPage: 4, previousPage: 3 }), 'first')).toBe(1);
  expect(targetPage(pages(odd), 'next')).toBe(1);
  expect(targetPage(pages(odd), 'previous')).toBeUndefined();
  expect(targetPage(pages({ nextPage: 0 }), 'next')).toBeUndefined();
});
