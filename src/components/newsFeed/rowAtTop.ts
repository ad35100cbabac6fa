import type { FlashListRef } from '@shopify/flash-list';

/**
 * The row whose upper edge lies nearest below the top of the window, so that a feed opened at it stands where
 * it was. The list's own answer names the row before.
 */
export function rowAtTop<Item>(list: FlashListRef<Item>, count: number): number {
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  for (let index = 0; index < count; index += 1) {
    const layout = list.getLayout(index);
    if (!layout) return index;
    if (layout.y + layout.height / 2 > offset) return index;
  }
  return 0;
}
