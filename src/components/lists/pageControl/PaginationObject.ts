import { unknownPagination } from '@/api/examples';
import { fitted } from '@/api/fitted';
import type { Pagination } from '@/api/records';

/** What a screen with a paged list keeps of the server's page record. */
export type PaginationObject = {
  nextPagePointer: string;
  previousPagePointer: string;
  buttonText: string;
  currentPage: number;
  nextPage: number;
  previousPage: number;
  showPagination: boolean;
  showPreviousPage: boolean;
  showNextPage: boolean;
};

/** What the record doesn't say is as on a single page. */
export function paginationObjectOf(record?: Pagination): PaginationObject {
  const pagination = fitted<Pagination>(unknownPagination, record);
  return {
    nextPagePointer: pagination.next_page_pointer,
    previousPagePointer: pagination.prev_page_pointer,
    buttonText: pagination.button_text,
    currentPage: pagination.current_page,
    nextPage: pagination.next_page,
    previousPage: pagination.previous_page,
    showPagination: pagination.show_pagination,
    showPreviousPage: pagination.show_previous_page,
    showNextPage: pagination.show_next_page,
  };
}

export const DefaultPaginationObject = paginationObjectOf();
