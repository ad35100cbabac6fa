import type * as phone from './stillPage';

let isStill = false;

export const holdPageStill: typeof phone.holdPageStill = (isHeld) => {
  isStill = isHeld;
};

const stopScrolling = (event: TouchEvent) => {
  if (isStill && event.cancelable) event.preventDefault();
};

/** Browsers ask only listeners that were there before the finger came down. */
export const watchFingers: typeof phone.watchFingers = () => {
  document.addEventListener('touchmove', stopScrolling, { passive: false });
  return () => {
    isStill = false;
    document.removeEventListener('touchmove', stopScrolling);
  };
};
