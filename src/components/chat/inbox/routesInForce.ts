import {
  NavigateToHome,
  NavigateToMatches,
  NavigateToSwipe,
  NavigateToSwipeMatches,
  NavigateToSwipeMatchesMutual,
} from '@/navigation/NavigationFunctions';
import { getAppSettingsWithKey } from '@/store/appSettingsInForce';

// Some members have no card deck or no pages of likes: the nearest page they do have opens in its place.
export const openDeck = () =>
  getAppSettingsWithKey('swipe') ? NavigateToSwipe() : NavigateToHome();
export const openReceivedLikes = () =>
  getAppSettingsWithKey('swipeMatches') ? NavigateToSwipeMatches() : NavigateToMatches();
export const openMutualMatches = () =>
  getAppSettingsWithKey('swipeMatches') ? NavigateToSwipeMatchesMutual() : NavigateToMatches();
