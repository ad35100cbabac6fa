import type * as phone from './announce';

/** Browsers read out what changes in such a place, if it was there before. */
function createPlace(): HTMLElement {
  const host = document.createElement('div');
  host.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  const place = document.createElement('div');
  place.setAttribute('role', 'status');
  // Apart from the page, whose own text it repeats: nothing that searches the page finds it twice.
  host.attachShadow({ mode: 'closed' }).append(place);
  document.body.append(host);
  return place;
}

let place: HTMLElement | undefined;

export const announce: typeof phone.announce = (text) => {
  place ??= createPlace();
  const spoken = place;
  spoken.textContent = '';
  setTimeout(() => {
    spoken.textContent = text;
  }, 100);
};
