/**
 * Loads the profile anew; its promise ends when the photos can be touched again. With `hasChanged` the member is
 * told when that fails: the photos on screen are no longer those of the profile.
 */
export type RefreshPhotos = (hasChanged?: boolean) => unknown;
