import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { GetRandomUUID } from '@/platform/device/random';
import type { Dismissal, GlobalModalOptions } from './modalStack';

/** Shows a modal above everything that is on screen, other modals included. */
export function showGlobalModal(options: GlobalModalOptions): void {
  DeviceEventEmitter.emit('show_global_modal', options);
}

/** Closes the modal of this key, and no other. */
export function hideGlobalModal(modalKey: string): void {
  DeviceEventEmitter.emit('hide_global_modal', modalKey);
}

type Draw = (close: () => void) => ReactNode;

/** The usual way to show a modal: what is drawn gets the function that closes it. */
export function showModal(
  label: string,
  draw: Draw,
  fullScreen = true,
  onDismiss?: Dismissal,
): void {
  openModal(label, draw, fullScreen, onDismiss);
}

/** The same for who may have to close it from outside: gives that function, too. */
export function openModal(
  label: string,
  draw: Draw,
  fullScreen = true,
  onDismiss?: Dismissal,
): () => void {
  const modalKey = GetRandomUUID();
  const close = () => hideGlobalModal(modalKey);
  showGlobalModal({ modalKey, label, fullScreen, onDismiss, Component: () => draw(close) });
  return close;
}
