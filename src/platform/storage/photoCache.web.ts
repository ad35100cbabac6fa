import type * as phone from './photoCache';

/** A browser keeps its pictures to itself. */
export const clearPhotoCache: typeof phone.clearPhotoCache = async () => {};
