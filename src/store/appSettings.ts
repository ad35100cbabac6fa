import { isIOS } from '@/platform/platform';

/** Which parts of the app a member sees. */
export const DefaultTemporaryAppSettings = {
  boost: true,
  superLike: true,
  swipe: true,
  search: true,
  gamification: false,
  preferences: true,
  matches: false,
  swipeMatches: true,
  visits: true,
  favorites: true,
  winks: true,
  help: isIOS(),
  isHomePageSwipe: true,
  sixButtonBottomNavigationBar: false,
};
export type AppSettings = typeof DefaultTemporaryAppSettings;

/** The part of the switches that remote flags decide. */
export const DefaultGrowthBookAppSettings = { sixButtonBottomNavigationBar: false };
export type GrowthBookAppSettings = typeof DefaultGrowthBookAppSettings;

/** What a member's A/B test lays over the switches; any other test changes nothing. */
export function abTestSettings(abTest: string): Partial<AppSettings> {
  switch (abTest) {
    case 'swipe:noSwipe':
      return {
        boost: false,
        superLike: false,
        swipe: false,
        preferences: false,
        swipeMatches: false,
        isHomePageSwipe: false,
      };
    case 'swipe:homeSwipe':
      return { isHomePageSwipe: true };
    case 'swipe:homeFeed':
      return { isHomePageSwipe: false };
    default:
      return {};
  }
}
