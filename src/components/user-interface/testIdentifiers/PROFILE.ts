/** Identifiers by which interface tests find the profile screen's elements. */
export const PROFILE = {
  TABS: {
    ABOUT: '',
    PHOTOS: '',
    FEEDS: 'profile_newsfeeds_tab',
  },
  ACTIONS: {
    FAVORITE: 'favorite_015',
  },
} as const;
