import { currentDialog, onDialogChange, type QueuedDialog } from '@/platform/screen/dialogQueue';
import { type LayerFocus, rememberFocus } from '@/platform/screen/layerFocus';

export type ShownDialog = { dialog: QueuedDialog; focus: LayerFocus };

let shown: ShownDialog | undefined;

/** The dialog whose turn it is, with the place that gets the attention back once it is answered. */
export function shownDialog(): ShownDialog | undefined {
  const dialog = currentDialog();
  if (dialog !== shown?.dialog) shown = dialog && { dialog, focus: rememberFocus() };
  return shown;
}

/** The place has to be noted at the very change: when the dialog is drawn, the attention has gone. */
export const onShownDialogChange = (listener: () => void) =>
  onDialogChange(() => {
    shownDialog();
    listener();
  });
