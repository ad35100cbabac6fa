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

/** Less than a window of rows is left before the lower end of this one, which hasn't been passed yet. */
export function isNearRow<Item>(list: FlashListRef<Item>, index: number): boolean {
  const { y, height } = list.getLayout(index) ?? { y: 0, height: 0 };
  const end = list.getFirstItemOffset() + y + height;
  const left = end - list.getAbsoluteLastScrollOffset();
  return left > 0 && left < 2 * list.getWindowSize().height;
}

/** The first row begins within the window. */
export const isAtTop = <Item>(list: FlashListRef<Item>): boolean =>
  list.getAbsoluteLastScrollOffset() < list.getFirstItemOffset();
