import {
  NavigateToHome,
  NavigateToMatches,
  NavigateToSwipe,
  NavigateToSwipeMatches,
  NavigateToSwipeMatchesMutual,
} from '@/navigation/NavigationFunctions';
import { store } from '@/store/store';

/** Some members have no card deck or no pages of likes: the nearest page they do have opens in its place. */
const has = (setting: 'swipe' | 'swipeMatches') =>
  store.getState().temporaryAppState.temporaryAppSettings[setting];

export const openDeck = () => (has('swipe') ? NavigateToSwipe() : NavigateToHome());
export const openReceivedLikes = () =>
  has('swipeMatches') ? NavigateToSwipeMatches() : NavigateToMatches();
export const openMutualMatches = () =>
  has('swipeMatches') ? NavigateToSwipeMatchesMutual() : NavigateToMatches();
