import type { ReactNode } from 'react';

/** The boost element of the headers. Nothing is drawn until boosts can be bought. */
export function SwipeHeaderBoostIndicator(): ReactNode {
  return null;
}
