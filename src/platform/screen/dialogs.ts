import { ActionSheetIOS, Alert } from 'react-native';
import { isIOS } from '../platform';
import {
  type ActionSheet,
  type AlertDialog,
  clearDialogs,
  dismissQueued,
  queueDialog,
} from './dialogQueue';

let closings = 0;
/** Cancels the iPhone's own sheet while that is open. */
let cancelSystemSheet: (() => void) | undefined;

/** What a dialog does when it is answered, unless it should have been closed by then. */
function unlessClosed<Answer extends unknown[]>(act: (...answer: Answer) => void = () => {}) {
  const own = closings;
  return (...answer: Answer) => {
    if (own === closings) act(...answer);
  };
}

/** Closes what is open. The iPhone's alerts can't be closed: answering them does nothing any more. */
export function closeDialogs(): void {
  closings += 1;
  clearDialogs();
  dismissSystemSheet();
}

function dismissSystemSheet(): void {
  const cancel = cancelSystemSheet;
  if (!cancel) return;
  cancelSystemSheet = undefined;
  ActionSheetIOS.dismissActionSheet();
  cancel();
}

/** Cancels what is open, as the member would. The iPhone's alerts stay: only an answer closes them. */
export function dismissDialogs(): void {
  dismissQueued();
  dismissSystemSheet();
}

/**
 * A question with up to three buttons. One with the cancel style lets the member dismiss it, which presses that
 * button unless the dialog names something else to do. The iPhone puts its own above each other; on Android the
 * next one would take the place of the one before, which then never gets its answer.
 */
export function showAlert(dialog: AlertDialog): void {
  if (!isIOS()) {
    queueDialog({ kind: 'alert', ...dialog });
    return;
  }
  const answer = dialog.isForAnybody ? (act?: () => void) => act : unlessClosed;
  const buttons = dialog.buttons.map((button) => ({ ...button, onPress: answer(button.onPress) }));
  Alert.alert(dialog.title, dialog.message, buttons);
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
  const { title, options, cancelText, destructiveIndex } = sheet;
  const onSelect = unlessClosed(sheet.onSelect);
  const cancel = () => onSelect(-1);
  cancelSystemSheet = cancel;
  ActionSheetIOS.showActionSheetWithOptions(
    {
      title,
      options: cancelText === undefined ? options : [...options, cancelText],
      cancelButtonIndex: cancelText === undefined ? undefined : options.length,
      destructiveButtonIndex: destructiveIndex,
    },
    (index) => {
      // The phone may answer for a sheet that was cancelled from here.
      if (cancelSystemSheet !== cancel) return;
      cancelSystemSheet = undefined;
      onSelect(index < options.length ? index : -1);
    },
  );
}
