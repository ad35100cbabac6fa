/*
 * Puts alerts and sheets alike into the queue that the app draws itself, so closing and dismissing
 * concern that queue alone, with no system dialog to cancel besides.
 */
import { clearDialogs, dismissQueued, queueDialog } from './dialogQueue';
import type * as phone from './dialogs';

export const showAlert: typeof phone.showAlert = (dialog) =>
  queueDialog({ kind: 'alert', ...dialog });

export const closeDialogs: typeof phone.closeDialogs = clearDialogs;

export const dismissDialogs: typeof phone.dismissDialogs = dismissQueued;

export const showActionSheet: typeof phone.showActionSheet = (sheet) =>
  queueDialog({ kind: 'sheet', ...sheet });
