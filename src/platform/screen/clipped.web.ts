import type * as phone from './clipped';

// Browsers scroll a "hidden" area by themselves when something beside it gets the focus.
export const clipped = { overflow: 'clip' } as object as typeof phone.clipped;
