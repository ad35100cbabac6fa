import type { Curve } from '@/platform/screen/TransitionView';

/** Milliseconds: the modals as a whole appearing or going, and one that leaves others behind. */
export const MODAL_ANIM_DURATION = 250;
/** One modal appearing, or being covered by another. */
export const CHILD_ANIM_DURATION = 100;
/** The pause between the two, in which neither is seen. */
export const LAYOUT_ANIM_DURATION = 100;

/** Fast at first and slow to its place: for what comes in from an edge. */
export const ARRIVING: Curve = [0.22, 1, 0.36, 1];
