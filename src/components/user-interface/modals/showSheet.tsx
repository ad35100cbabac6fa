import type { ReactNode } from 'react';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { showModal } from './showGlobalModal';

type Options = Omit<BottomSheetProps, 'title' | 'onClose' | 'children'> & {
  /** What a screen reader calls the sheet, where the title alone doesn't say it. */
  label?: string;
};

/**
 * Opens a sheet from below; what is drawn in it gets the function that closes it:
 * `showSheet(Language('search_order'), (close) => <SortOrders onChoose={close} />)`
 */
export function showSheet(
  title: string,
  draw: (close: () => void) => ReactNode,
  { label = title, ...options }: Options = {},
): void {
  showModal(label, (close) => (
    <BottomSheet title={title} onClose={close} {...options}>
      {draw(close)}
    </BottomSheet>
  ));
}
