import type * as phone from './fontFamily';

/** Until a font is here, or without a connection, a browser would take one with serifs. */
export const fontFamily: typeof phone.fontFamily = (family) => `${family}, system-ui, sans-serif`;
