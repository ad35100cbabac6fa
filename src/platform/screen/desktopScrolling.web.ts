import type * as phone from './desktopScrolling';

/** Movement up to here is still a click. */
const slop = 5;
/** A drag this fast turns the page however short it was; in units a millisecond. */
const fling = 0.4;

export const scrollByMouseAndKeys: typeof phone.scrollByMouseAndKeys = (list, pageWidth) => {
  // Its `scrollTo` is React Native's, `scroll` is still the browser's.
  const element = list.getScrollableNode() as HTMLElement;
  let drag: { x: number; left: number; time: number; moved: boolean } | undefined;

  const snapAgain = () => element.style.removeProperty('scroll-snap-type');
  function rest(page: number, width: number) {
    const left = Math.max(0, Math.min(page * width, element.scrollWidth - element.clientWidth));
    if (Math.abs(left - element.scrollLeft) < 1) return snapAgain();
    element.scroll({ left, behavior: 'smooth' });
    // Snapping has to wait for the end of the glide: it would jump there at once.
    element.addEventListener('scrollend', snapAgain, { once: true });
  }
  const onDown = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    drag = { x: event.clientX, left: element.scrollLeft, time: event.timeStamp, moved: false };
  };
  const onMove = (event: PointerEvent) => {
    if (!drag) return;
    const distance = event.clientX - drag.x;
    if (!drag.moved && Math.abs(distance) <= slop) return;
    if (!drag.moved) element.style.setProperty('scroll-snap-type', 'none');
    drag.moved = true;
    element.scrollLeft = drag.left - distance;
  };
  const onUp = (event: PointerEvent) => {
    const ended = drag;
    drag = undefined;
    if (!ended?.moved) return;
    // The release of a drag is no click on what happens to lie under the mouse.
    const swallow = (click: Event) => click.stopPropagation();
    window.addEventListener('click', swallow, { capture: true });
    setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
    if (!pageWidth) return snapAgain();
    const distance = ended.x - event.clientX;
    const isFling = Math.abs(distance) / (event.timeStamp - ended.time) > fling;
    const pages = isFling ? Math.sign(distance) : Math.round(distance / pageWidth);
    const first = Math.round(ended.left / pageWidth);
    rest(first + Math.max(-1, Math.min(1, pages)), pageWidth);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
    const isElsewhere = element.closest('[inert]') || event.target instanceof HTMLInputElement;
    if (!step || !pageWidth || isElsewhere) return;
    event.preventDefault();
    const page = Math.round(element.scrollLeft / pageWidth) + step;
    element.scroll({ left: page * pageWidth, behavior: 'smooth' });
  };

  element.addEventListener('pointerdown', onDown);
  window.addEventListener('pointermove', onMove);
  window.addEventListener('pointerup', onUp);
  if (pageWidth) window.addEventListener('keydown', onKeyDown);
  return () => {
    element.removeEventListener('pointerdown', onDown);
    window.removeEventListener('pointermove', onMove);
    window.removeEventListener('pointerup', onUp);
    window.removeEventListener('keydown', onKeyDown);
  };
};
