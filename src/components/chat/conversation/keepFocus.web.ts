import type * as phone from './keepFocus';

/** A press moves the focus, and with it a phone's keyboard, unless the browser is told otherwise. */
export const keepFocus: typeof phone.keepFocus = {
  onMouseDown: (event: Event) => event.preventDefault(),
} as object;
