import type * as phone from './fixedFontSize';

/** A browser's zoom is the reader's own affair. */
export const fixFontSize: typeof phone.fixFontSize = () => {};
