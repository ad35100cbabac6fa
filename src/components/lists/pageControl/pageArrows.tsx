/*
 * Draws the icons for the page control's arrows in one shared colour, keyed by page kind; a kind
 * without an icon fails the type check.
 */
import { drawIcon, stroked } from '@/components/icons/drawing';
import { Colors } from '@/components/user-interface/Colors';
import type { PageKind } from './pageControls';

const look = { color: Colors.VVText2 };

export const pageArrows = {
  first: drawIcon(look, stroked('M17.5 6.5 12 12l5.5 5.5M11.5 6.5 6 12l5.5 5.5', 1.75)),
  previous: drawIcon(look, stroked('M14.5 6.5 9 12l5.5 5.5', 1.75)),
  next: drawIcon(look, stroked('M9.5 6.5 15 12l-5.5 5.5', 1.75)),
} satisfies Record<PageKind, unknown>;
