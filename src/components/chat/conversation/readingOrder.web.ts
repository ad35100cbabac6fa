import { elementOf } from '@/platform/screen/elementOf.web';
import type * as phone from './readingOrder';

let rowsNamed = 0;

/** Used rows are drawn again at another place of the list; a browser would read them out in their old order. */
export const keepReadingOrder: typeof phone.keepReadingOrder = (list) => {
  const area = elementOf(list?.getNativeScrollRef());
  const parts = [...(area?.firstElementChild?.children ?? [])];
  const rows = parts.find(({ childElementCount }) => childElementCount > 0);
  if (!rows) return;
  const inOrder = ([...rows.children] as HTMLElement[])
    .map((row) => ({ row, top: Number.parseFloat(row.style.top) }))
    .sort((one, other) => one.top - other.top);
  for (const { row } of inOrder) {
    if (row.id === '') {
      rowsNamed += 1;
      row.id = `row-${rowsNamed}`;
    }
  }
  rows.setAttribute('aria-owns', inOrder.map(({ row }) => row.id).join(' '));
};
