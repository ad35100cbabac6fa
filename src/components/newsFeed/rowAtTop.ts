import type { FlashListRef } from '@shopify/flash-list';

/**
 * The row whose upper edge lies nearest below the top of the window, so that a feed opened at it stands where
 * it was. The list's own answer names the row before.
 */
export function rowAtTop<Item>(list: FlashListRef<Item>): Item | undefined {
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  return list.props.data?.find((_, index) => {
    const { y, height } = list.getLayout(index) ?? { y: 0, height: 0 };
    return y + height / 2 > offset;
  });
}

/** Less than a window of rows is left. */
export function isNearEnd<Item>(list: FlashListRef<Item>): boolean {
  const { height } = list.getWindowSize();
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height;
  return end - list.getAbsoluteLastScrollOffset() < 2 * height;
}

/** The first row begins within the window. */
export const isAtTop = <Item>(list: FlashListRef<Item>): boolean =>
  list.getAbsoluteLastScrollOffset() < list.getFirstItemOffset();
