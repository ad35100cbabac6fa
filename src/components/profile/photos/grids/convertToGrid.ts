import type { ProfilePhoto } from '../../record/profileParts';

export type GridCell = { id: number; thumbnail: string; full: string; imageIndex: number };

const cellsOnPage = 6;

/** The photos on pages of six; each knows its place among them all. */
export function convertToGrid(photos: readonly ProfilePhoto[]): GridCell[][] {
  const cells = photos.map(({ id, thumbnail, url }, imageIndex) => ({
    id,
    thumbnail,
    full: url,
    imageIndex,
  }));
  return Array.from({ length: Math.ceil(cells.length / cellsOnPage) }, (_, page) =>
    cells.slice(page * cellsOnPage, (page + 1) * cellsOnPage),
  );
}
