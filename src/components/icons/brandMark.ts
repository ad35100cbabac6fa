/**
 * The product's mark, a V of two figures that lean on each other: one solid shape in a box of
 * 100 × 100 units, its ink from 10 to 90 across and from 12 to 91 down.
 */
export const BRAND_MARK =
  'M39.6 85L12.3 37.5A17 17 0 1 1 43 23.3L46.6 33.5Q47.3 35.5 46.6 37.6L38 62A2.5 2.5 0 0 0 42.7 63.6L57 23.3A17 17 0 1 1 87.7 37.5L60.4 85A12 12 0 0 1 39.6 85Z';
