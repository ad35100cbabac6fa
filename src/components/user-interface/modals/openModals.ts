import { useSyncExternalStore } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { createListeners } from '@/platform/listeners';
import { rememberFocus } from '@/platform/screen/layerFocus';
import {
  emptyStack,
  type GlobalModalOptions,
  type ModalStack,
  settled,
  topModal,
  withLeaving,
  withModal,
} from './modalStack';

let stack = emptyStack;
let nextId = 1;
const listeners = createListeners();

function change(next: ModalStack) {
  if (next === stack) return;
  stack = next;
  listeners.tell();
}

function show(options: GlobalModalOptions) {
  const dropped = stack.entries.filter(({ skipQueue, isLeaving }) => skipQueue && !isLeaving);
  const own = { id: nextId++, focus: rememberFocus(), isLeaving: false };
  change(
    withModal(stack, { ...options, modalKey: options.modalKey ?? String(Date.now()), ...own }),
  );
  for (const { onDismiss } of dropped) onDismiss?.(false);
}

export const hasOpenModal = (): boolean => topModal(stack) !== undefined;

/** What a tap outside and the system's back do: a locked modal stays. Answers whether there was one. */
export function dismissTopModal(): boolean {
  return topModal(stack)?.isLocked || closeTopModal(true);
}

/** Takes the top modal away without asking its body. Answers whether there was one. */
export function closeTopModal(isByMember = false): boolean {
  const top = topModal(stack);
  if (!top) return false;
  change(withLeaving(stack, (entry) => entry === top));
  top.onDismiss?.(isByMember);
  return true;
}

/** Takes all modals away for another page, down to the first that is locked. */
export function dismissModals(): void {
  for (const _ of stack.entries) if (!topModal(stack)?.isLocked) closeTopModal();
}

export const dropFadedModals = () => change(settled(stack));

/** Follows the app-wide events while the host is on screen; what comes before or after is lost. */
export function listenForModals(): () => void {
  const subscriptions = [
    DeviceEventEmitter.addListener('show_global_modal', show),
    DeviceEventEmitter.addListener('hide_global_modal', (modalKey: string) =>
      change(withLeaving(stack, (entry) => entry.modalKey === modalKey && !entry.isLeaving)),
    ),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
    change(emptyStack);
  };
}

export const useOpenModals = (): ModalStack => useSyncExternalStore(listeners.add, () => stack);
