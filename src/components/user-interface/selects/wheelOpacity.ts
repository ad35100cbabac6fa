/** Opacity of a row that many rows away from the band, by how many rows show on each side of it. */
export function wheelOpacity(visibleRest: number, distance: number): number {
  const base = visibleRest === 3 ? 0.5 : visibleRest === 4 ? 10 / 17 : 1 / 3;
  return base ** distance;
}
