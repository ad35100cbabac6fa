import type * as phone from './systemBack';

const handlers: (() => boolean)[] = [];
const runHandlers = () => [...handlers].reverse().some((handler) => handler());

/** Text fields keep their keys to themselves: the key is caught on its way down, and answered after them. */
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  setTimeout(() => !event.defaultPrevented && runHandlers());
}

/** The page stands on an entry of its own in the browser's history, so that Back reaches the app first. */
const guard = () => history.pushState(null, '');
function onHistoryBack() {
  if (runHandlers()) guard();
  else history.back();
}

/** Escape and the browser's Back button are the system back. */
export const onSystemBack: typeof phone.onSystemBack = (handler) => {
  if (handlers.length === 0) {
    guard();
    window.addEventListener('keydown', onKeyDown, true);
    window.addEventListener('popstate', onHistoryBack);
  }
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    if (handlers.length > 0) return;
    window.removeEventListener('keydown', onKeyDown, true);
    window.removeEventListener('popstate', onHistoryBack);
  };
};
