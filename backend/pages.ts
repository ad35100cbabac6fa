import type { Pagination } from '../src/api/records';
import { inLanguage, type Text } from './world/language';
import type { Member, World } from './world/world';

/** The page control's middle: leads on from the first page and back from the last one. */
function pageLabel(page: number, hasNext: boolean): Text {
  if (page === 1) return ['Sonraki sayfa', 'Next page', 'Nächste Seite'];
  if (!hasNext) return ['Önceki sayfa', 'Previous page', 'Vorherige Seite'];
  return [`${page}. sayfa`, `Page ${page}`, `Seite ${page}`];
}

/** What the page control is told of a list that has no other page. */
export const onlyPage = {
  next_page: -1,
  previous_page: -1,
  next_page_pointer: '',
  prev_page_pointer: '',
  show_pagination: false,
  show_next_page: false,
  show_previous_page: false,
} satisfies Partial<Pagination>;

/** One page of a list, with what the page control needs. Pages count from 1. */
export function pageOf<Item>(
  world: World,
  viewer: Member,
  list: Item[],
  query: Record<string, string>,
  showMarkSeen = false,
): { items: Item[]; pagination: Pagination } {
  const { pageSize } = world.settings;
  const page = Math.max(1, Math.floor(Number(query.page)) || 1);
  const hasNext = list.length > page * pageSize;
  return {
    items: list.slice((page - 1) * pageSize, page * pageSize),
    pagination: {
      current_page: page,
      next_page: hasNext ? page + 1 : -1,
      previous_page: page > 1 ? page - 1 : -1,
      next_page_pointer: hasNext ? String(page + 1) : '',
      prev_page_pointer: page > 1 ? String(page - 1) : '',
      button_text: inLanguage(viewer.language, pageLabel(page, hasNext)),
      show_pagination: hasNext || page > 1,
      show_next_page: hasNext,
      show_previous_page: page > 1,
      show_mark_seen_button: showMarkSeen,
    },
  };
}
