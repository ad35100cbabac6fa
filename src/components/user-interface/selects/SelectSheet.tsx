/*
 * Wraps BottomSheet with fixed test ids, so that the modals built on it share them.
 */
import { BottomSheet, type BottomSheetProps } from '../modals/BottomSheet';

const testIDs = {
  outside: 'global_modal_select_close_Area',
  close: 'global_modal_select_close_button',
};

/** The sheet of the select modals. */
export const SelectSheet = (props: Omit<BottomSheetProps, 'testIDs'>) => (
  <BottomSheet {...props} testIDs={testIDs} />
);
