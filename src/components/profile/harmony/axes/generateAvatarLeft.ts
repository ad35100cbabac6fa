/** Stands for a marker that the chart doesn't have. */
export const noMarker = 1_000_000;
export const markerSize = 20;
export const chartWidthIn = (windowWidth: number): number => windowWidth - 72;

/** Two markers may cover each other by this much. */
const overlap = markerSize / 6;
const distance = markerSize - overlap;

/** Where the markers begin for values from -100 to 100, side by side where they are about the same. */
export function generateAvatarLeft(me: number, them: number, width: number) {
  const last = width - markerSize;
  const offsetOf = (value: number) => Math.min(width / 2 + (width / 2) * (value / 100), last);
  const avatarLeftMe = offsetOf(me);
  if (them === noMarker) return { avatarLeftMe, avatarLeftThem: noMarker };
  const avatarLeftThem = offsetOf(them);
  if (Math.abs(avatarLeftThem - avatarLeftMe) >= distance) return { avatarLeftMe, avatarLeftThem };
  // The right one gives way, and at the end of the row the left one.
  const left = Math.min(avatarLeftMe, avatarLeftThem, last - distance);
  const right = left + distance;
  return avatarLeftMe <= avatarLeftThem
    ? { avatarLeftMe: left, avatarLeftThem: right }
    : { avatarLeftMe: right, avatarLeftThem: left };
}
