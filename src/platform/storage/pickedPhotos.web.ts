import type * as phone from './pickedPhotos';

/** A browser hands over the files themselves and keeps no copies. */
export const clearPickedPhotos: typeof phone.clearPickedPhotos = async () => {};
