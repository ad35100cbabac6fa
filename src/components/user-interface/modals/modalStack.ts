import type { ComponentType } from 'react';
import type { LayerFocus } from '@/platform/screen/layerFocus';

export type Dismissal = (isByMember: boolean) => void;

export type GlobalModalOptions = {
  /** Draws the body. It gets no properties: the opener's function holds what the body needs. */
  Component: ComponentType;
  /** Closes it again; the present time in milliseconds when absent. */
  modalKey?: string;
  /** Otherwise the body is kept clear of the window's edges, and the status bar is light. */
  fullScreen?: boolean;
  /** Leaves as soon as another modal is shown. */
  skipQueue?: boolean;
  /** What a screen reader calls it. */
  label?: string;
  /**
   * Runs once when it closes by other means than the body's own controls: by the member, with a tap outside or the
   * system's back, or because another page or the end of the login took it away.
   */
  onDismiss?: Dismissal;
  /** Only its own body closes it: what it waits for can't be stopped. */
  isLocked?: boolean;
};

/** A modal on its way out is still drawn, but can't be reached any more. */
export type ModalEntry = GlobalModalOptions & {
  id: number;
  modalKey: string;
  focus: LayerFocus;
  isLeaving: boolean;
};

/** The modals from the lowest to the top one, and whether the latest was shown above no other. */
export type ModalStack = { entries: readonly ModalEntry[]; wasEmpty: boolean };

export const emptyStack: ModalStack = { entries: [], wasEmpty: false };

export const topModal = ({ entries }: ModalStack): ModalEntry | undefined =>
  entries.findLast(({ isLeaving }) => !isLeaving);

/** The stack with some of its modals on their way out; itself when there are none of these. */
export function withLeaving(
  stack: ModalStack,
  isMeant: (entry: ModalEntry) => boolean,
): ModalStack {
  if (!stack.entries.some(isMeant)) return stack;
  return {
    ...stack,
    entries: stack.entries.map((entry) => (isMeant(entry) ? { ...entry, isLeaving: true } : entry)),
  };
}

/** A modal that is fading out as the last one doesn't stay under the new one: it is gone. */
export function withModal(stack: ModalStack, entry: ModalEntry): ModalStack {
  if (!topModal(stack)) return { entries: [entry], wasEmpty: true };
  const below = stack.wasEmpty
    ? stack.entries.filter(({ skipQueue }) => !skipQueue)
    : withLeaving(stack, ({ skipQueue }) => skipQueue === true).entries;
  return { entries: [...below, entry], wasEmpty: false };
}

/** The stack once everything that was leaving has faded out. */
export const settled = (stack: ModalStack): ModalStack => ({
  ...stack,
  entries: stack.entries.filter(({ isLeaving }) => !isLeaving),
});
