/*
 * Moves the browser's focus into a layer and back again. Each call of `rememberFocus` adds an
 * entry with the element focused at that moment, and `giveBack` takes it out; the shared list lets
 * layers close in another order than they opened.
 */
import { elementOf } from './elementOf.web';
import type * as phone from './layerFocus';

type Held = { opener: HTMLElement | null; layer?: HTMLElement };
const held: Held[] = [];

/**
 * With nothing focused the browser names the body, which counts as no focus here.
 */
const focused = () =>
  document.activeElement instanceof HTMLElement && document.activeElement !== document.body
    ? document.activeElement
    : null;

export const rememberFocus: typeof phone.rememberFocus = () => {
  const own: Held = { opener: focused() };
  held.push(own);
  return {
    moveTo: (view) => {
      own.layer = elementOf(view);
      if (!own.layer.contains(focused())) own.layer.focus({ preventScroll: true });
    },
    giveBack: () => {
      const place = held.indexOf(own);
      // A second call finds no entry and leaves the focus alone.
      if (place < 0) return;
      held.splice(place, 1);
      // A layer that was opened from this one returns to where this one came from.
      for (const other of held) {
        // If button A opened a menu and a row in it opened a dialog, closing the menu first makes
        // A the dialog's opener too.
        if (own.layer?.contains(other.opener)) other.opener = own.opener;
      }
      // Focus that has meanwhile gone elsewhere, outside this layer, is not pulled back.
      const now = focused();
      if (!now || own.layer?.contains(now)) own.opener?.focus({ preventScroll: true });
    },
  };
};

export const takeLostFocus: typeof phone.takeLostFocus = (view) => {
  if (!focused()) elementOf(view).focus({ preventScroll: true });
};

export const moveFocusByArrows: typeof phone.moveFocusByArrows = (view) => {
  const menu = elementOf(view);
  const onKeyDown = (event: KeyboardEvent) => {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (!step) return;
    const buttons = [...menu.querySelectorAll<HTMLElement>('[tabindex="0"]')];
    const place = buttons.indexOf(focused() as HTMLElement);
    const chosen = buttons.findIndex((button) => button.ariaCurrent === 'true');
    // The first arrow leads to the present choice, else to the nearer end.
    const first = chosen >= 0 ? chosen : Math.min(0, step);
    const next = place < 0 ? first : place + step;
    // Goes round at both ends. With three buttons, down from the last gives 3 % 3 = 0, and up from
    // the first gives -1, which `at` reads as the last. An empty menu yields no button.
    buttons.at(next % buttons.length)?.focus();
    event.preventDefault();
  };
  menu.addEventListener('keydown', onKeyDown);
  return () => menu.removeEventListener('keydown', onKeyDown);
};
