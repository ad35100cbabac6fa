import { ActionSheetIOS, Alert } from 'react-native';
import { isIOS } from '../platform';
import { type ActionSheet, type AlertDialog, queueDialog } from './dialogQueue';

/**
 * The system's alert: up to three buttons. One with the cancel style lets the member dismiss it, which
 * presses that button unless the dialog names something else to do.
 */
export function showAlert(dialog: AlertDialog): void {
  const cancel = dialog.buttons.find(({ style }) => style === 'cancel');
  Alert.alert(dialog.title, dialog.message, dialog.buttons, {
    cancelable: cancel !== undefined,
    onDismiss: dialog.onDismiss ?? cancel?.onPress,
  });
}

/**
 * A list of choices from the bottom edge; `onSelect` gets the index, -1 when the member cancels. The
 * iPhone's own can't mark a present choice or open at it.
 */
export function showActionSheet(sheet: ActionSheet): void {
  if (!isIOS() || sheet.selectedIndex !== undefined) {
    queueDialog({ kind: 'sheet', ...sheet });
    return;
  }
  const { title, options, cancelText, destructiveIndex, onSelect } = sheet;
  ActionSheetIOS.showActionSheetWithOptions(
    {
      title,
      options: cancelText === undefined ? options : [...options, cancelText],
      cancelButtonIndex: cancelText === undefined ? undefined : options.length,
      destructiveButtonIndex: destructiveIndex,
    },
    (index) => onSelect(index < options.length ? index : -1),
  );
}
