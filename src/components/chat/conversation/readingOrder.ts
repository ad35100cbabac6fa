import type { FlashListRef } from '@shopify/flash-list';

/** Phones read a list out as it stands on the screen. */
export const keepReadingOrder = (
  _list: Pick<FlashListRef<unknown>, 'getNativeScrollRef'> | null,
): void => {};
