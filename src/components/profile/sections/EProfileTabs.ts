/** The tabs of a profile, as its screen names them. */
export const EProfileTabs = {
  about: 'about',
  photos: 'photos',
  feed: 'newsFeed',
} as const;
export type EProfileTabs = (typeof EProfileTabs)[keyof typeof EProfileTabs];
