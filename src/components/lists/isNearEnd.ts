import type { FlashListRef } from '@shopify/flash-list';

/** Less than a window of rows is left. */
export function isNearEnd<Item>(list: FlashListRef<Item>): boolean {
  const { height } = list.getWindowSize();
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height;
  return end - list.getAbsoluteLastScrollOffset() < 2 * height;
}
