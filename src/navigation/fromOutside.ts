/** Closes what lies above the screens; the room that draws it registers how. */
let clearTheWay: () => void = () => {};
export const setWayClearer = (clear: () => void) => {
  clearTheWay = clear;
};

/** Opens the page that a push message, a banner or a link is about, whatever lies above the screens just then. */
export function openFromOutside(open: () => void): void {
  clearTheWay();
  open();
}
