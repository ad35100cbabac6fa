/*
 * Builds the bottom bar's tabs from the settings and the waiting counts. Tabs that both layouts
 * use are made first; the six-button layout then returns early, and otherwise five tabs follow.
 * The result is plain data, made anew on each call.
 */
import {
  NavigateToAccountMenu,
  NavigateToHome,
  NavigateToMessages,
  NavigateToNotifications,
  NavigateToSearch,
  NavigateToSwipe,
  NavigateToSwipeMatches,
  NavigateToVisits,
} from '@/navigation/NavigationFunctions';
import type { AppSettings } from '@/store/appSettings';
import type { BadgeCounts } from './badgeCounts';

export type TabKey =
  'home' | 'messages' | 'swipe' | 'search' | 'likes' | 'notifications' | 'visits' | 'account';

export type Tab = {
  tabKey: TabKey;
  onPress: () => void;
  /** Names of the routes that light the tab. */
  routes: string[];
  badgeCount?: number;
  /** Any text puts a star on the tab, whatever the count is. */
  activeIcon?: string;
};

/** The tabs of the layout in force, from left to right; none leads to a route that is switched off. */
export function tabBarTabs(settings: AppSettings, counts: BadgeCounts): Tab[] {
  const home: Tab = { tabKey: 'home', routes: ['Home'], onPress: NavigateToHome };
  const messages: Tab = {
    tabKey: 'messages',
    routes: ['Message'],
    onPress: NavigateToMessages,
    badgeCount: counts.messages,
  };
  const search: Tab = { tabKey: 'search', routes: ['Search'], onPress: NavigateToSearch };
  // Has no count yet; only the six-button layout adds one.
  const notifications: Tab = {
    tabKey: 'notifications',
    routes: ['Notifications'],
    onPress: NavigateToNotifications,
  };
  const likes: Tab = {
    tabKey: 'likes',
    routes: ['SwipeMatches'],
    onPress: NavigateToSwipeMatches,
    badgeCount: counts.unseenSwipeLikes,
  };

  // Likes are left out when swipe matches are off, which leaves five tabs, since notifications
  // already have a place of their own. The copy of `likes` adds the mutual route without touching
  // the shared object.
  if (settings.sixButtonBottomNavigationBar) {
    return [
      home,
      messages,
      search,
      {
        tabKey: 'visits',
        routes: ['Visits'],
        onPress: NavigateToVisits,
        badgeCount: counts.visits,
      },
      ...(settings.swipeMatches
        ? [{ ...likes, routes: ['SwipeMatches', 'SwipeMatchesMutual'] }]
        : []),
      { ...notifications, badgeCount: counts.notifications },
    ];
  }
  // Always five tabs: search takes the place of swipe, and notifications that of likes, when those
  // are off. Swipe gets a star from one candidate upwards, not their number. The account tab lists
  // no routes, so it never lights up.
  return [
    home,
    messages,
    settings.swipe
      ? {
          tabKey: 'swipe',
          routes: ['Swipe'],
          onPress: NavigateToSwipe,
          activeIcon: counts.swipeCandidates > 0 ? 'star' : '',
        }
      : search,
    settings.swipeMatches ? likes : notifications,
    { tabKey: 'account', routes: [], onPress: NavigateToAccountMenu },
  ];
}
