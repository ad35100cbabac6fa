/**
 * Loads the profile anew; its promise ends when that is done. With `hasChanged` something new has been saved, and
 * the member is told so if it can't be shown yet.
 */
export type RefreshProfile = (hasChanged?: boolean) => unknown;
