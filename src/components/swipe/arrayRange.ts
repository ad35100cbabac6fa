/** The numbers from the start up to the stop, a step apart: what a range of ages or heights offers. */
export const arrayRange = (start: number, stop: number, step: number): number[] =>
  Array.from({ length: (stop - start) / step + 1 }, (_, index) => start + index * step);
