import { DeviceEventEmitter } from 'react-native';
import type { GlobalModalOptions } from './modalStack';

/** Shows a modal above everything that is on screen, other modals included. */
export function showGlobalModal(options: GlobalModalOptions): void {
  DeviceEventEmitter.emit('show_global_modal', options);
}

/** Closes the modal of this key, and no other. */
export function hideGlobalModal(modalKey: string): void {
  DeviceEventEmitter.emit('hide_global_modal', modalKey);
}
