/** The values 4 and 5 are kept for boosts that can be extended. */
export enum EGlobalModalBoostStates {
  LOADING = 0,
  NO_BOOST = 1,
  WE_HAVE_BOOST = 2,
  ACTIVE = 3,
  EXTEND_SURE = 4,
  EXTENDED = 5,
  FINISHED = 6,
}
