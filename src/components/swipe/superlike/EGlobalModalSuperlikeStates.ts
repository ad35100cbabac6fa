/**
 * Names the states of the super-like sheet, which decide its view.
 */
export enum EGlobalModalSuperlikeStates {
  LOADING = 0,
  NO_SUPERLIKE = 1,
  WE_HAVE_SUPERLIKE = 2,
  FINISHED = 3,
}
