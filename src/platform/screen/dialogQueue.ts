import { createListeners } from '../listeners';

export type DialogButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};
export type AlertDialog = {
  title: string;
  message?: string;
  buttons: DialogButton[];
  /** Runs in place of the cancel button's action when the member dismisses the alert. */
  onDismiss?: () => void;
  /** It is about the phone, not about the member: it stays when somebody comes in or leaves. */
  isForAnybody?: boolean;
};
export type ActionSheet = {
  title?: string;
  options: string[];
  /** Title of the row that cancels; without it the sheet has no such row. */
  cancelText?: string;
  destructiveIndex?: number;
  /** The present choice, at which the sheet opens and which it marks; -1 while there is none. */
  selectedIndex?: number;
  onSelect: (index: number) => void;
};
export type QueuedDialog = { id: number } & (
  | ({ kind: 'alert' } & AlertDialog)
  | ({ kind: 'sheet' } & ActionSheet)
);

/**
 * Dialogs that the app draws itself, where the system has none: the host shows the oldest one above
 * everything else and takes it away once it is answered.
 */
let queue: QueuedDialog[] = [];
let nextId = 1;
const listeners = createListeners();

function change(next: QueuedDialog[]) {
  queue = next;
  listeners.tell();
}

type WithoutId<Dialog> = Dialog extends unknown ? Omit<Dialog, 'id'> : never;

export function queueDialog(dialog: WithoutId<QueuedDialog>): void {
  change([...queue, { ...dialog, id: nextId++ } as QueuedDialog]);
}

export const currentDialog = (): QueuedDialog | undefined => queue[0];

export function removeDialog(id: number): void {
  change(queue.filter((dialog) => dialog.id !== id));
}

/** Leaves only what is for anybody. */
export const clearDialogs = () =>
  change(queue.filter((dialog) => dialog.kind === 'alert' && dialog.isForAnybody));

/** What a tap beside the alert or the system's back does; nothing when the alert asks for an answer. */
export function dismissal({ buttons, onDismiss }: AlertDialog): (() => void) | undefined {
  const cancel = buttons.find(({ style }) => style === 'cancel');
  return cancel && (onDismiss ?? cancel.onPress ?? (() => {}));
}

/** Dismisses what may be dismissed, as the system's back does, but leaves what is for anybody. */
export function dismissQueued(): void {
  for (const dialog of queue) {
    const dismiss =
      dialog.kind === 'sheet'
        ? () => dialog.onSelect(-1)
        : dialog.isForAnybody
          ? undefined
          : dismissal(dialog);
    if (!dismiss) continue;
    removeDialog(dialog.id);
    dismiss();
  }
}

export const onDialogChange = listeners.add;
