/** Beside the mosaic. */
export const areaMargin = 16;
export const tileGap = 8;
/** The side of a small tile in a window of this width. */
export const tileSizeIn = (windowWidth: number): number =>
  (windowWidth - 2 * areaMargin - 2 * tileGap) / 3;

export type Position = { left: number; top: number };
type Slot = number | null;

/** The first tile takes the room of four, the next two stand beside it, all others three in a row. */
export function CalculateNewPositionOfSinglePhoto(
  index: number,
  size: number,
  gap: number,
): Position {
  'worklet';
  const pitch = size + gap;
  if (index === 0) return { left: 0, top: 0 };
  if (index < 3) return { left: 2 * pitch, top: (index - 1) * pitch };
  return { left: ((index - 3) % 3) * pitch, top: (2 + Math.floor((index - 3) / 3)) * pitch };
}

export function CalculatePhotoAreaSizes(
  { Pictures }: { Pictures: readonly unknown[] },
  size: number,
) {
  const rows = 2 + Math.max(0, Math.ceil((Pictures.length - 3) / 3));
  return { width: 3 * size + 2 * tileGap, height: rows * (size + tileGap) - tileGap };
}

/** Where a tile stands while another one is carried: the tiles between make room. */
export function CalculateSinglePhotoPosition(
  index: number,
  held: Slot,
  target: Slot,
  size: number,
): Position {
  let place = index;
  if (held !== null && target !== null && index !== held) {
    if (held < index && target >= index) place = index - 1;
    if (held > index && target <= index) place = index + 1;
  }
  return CalculateNewPositionOfSinglePhoto(place, size, tileGap);
}

/** The first tile is large, unless another one is about to take its place. */
export function CalculateImageSizes(index: number, held: Slot, target: Slot, size: number) {
  const givesWay = target === 0 && held !== null && held !== 0;
  const side = index === 0 && !givesWay ? 2 * size + tileGap : size;
  return { width: side, height: side };
}

/**
 * The place that a carried tile would fall into. What counts is the middle of a small tile in its corner, so
 * that a trembling finger changes nothing. It may lie past the last place.
 */
export function CalculateNewIndexOfPhotoItem(
  offsetX: number,
  offsetY: number,
  size: number,
  gap: number,
  index: number,
): number {
  'worklet';
  const pitch = size + gap;
  const { left, top } = CalculateNewPositionOfSinglePhoto(index, size, gap);
  const x = Math.max(0, Math.min(left + offsetX + size / 2, 3 * pitch - gap - 1));
  const y = top + offsetY + size / 2;
  if (x < 2 * pitch && y < 2 * pitch) return 0;
  if (y < pitch) return 1;
  if (y < 2 * pitch) return 2;
  return 3 * Math.floor((y - 2 * pitch) / pitch) + Math.floor(x / pitch) + 3;
}
