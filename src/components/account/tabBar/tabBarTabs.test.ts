/*
 * Checks which tabs each layout gives, in which order and with which badges, by writing them as
 * one line of text, and then which tab the mutual likes light.
 */
import { DefaultTemporaryAppSettings } from '@/store/appSettings';
import { noBadgeCounts } from './badgeCounts';
import { tabBarTabs } from './tabBarTabs';

/**
 * No two of the counts set here are equal, so a tab that took the wrong one would show it in the
 * text.
 */
const counts = {
  ...noBadgeCounts,
  messages: 1,
  visits: 2,
  unseenSwipeLikes: 3,
  notifications: 4,
  swipeCandidates: 5,
};
const six = { sixButtonBottomNavigationBar: true };

// `likes:3` means a count and `swipe:star` a star; a bare name has neither. Notifications stay
// bare in the five-button layout although 4 are waiting.
test.each([
  { settings: {}, tabs: 'home messages:1 swipe:star likes:3 account' },
  { settings: { swipe: false }, tabs: 'home messages:1 search likes:3 account' },
  {
    settings: { swipe: false, swipeMatches: false },
    tabs: 'home messages:1 search notifications account',
  },
  { settings: six, tabs: 'home messages:1 search visits:2 likes:3 notifications:4' },
  {
    settings: { ...six, swipeMatches: false },
    tabs: 'home messages:1 search visits:2 notifications:4',
  },
])('$settings', ({ settings, tabs }) => {
  const shown = tabBarTabs({ ...DefaultTemporaryAppSettings, ...settings }, counts);
  // An empty or missing `activeIcon` falls through to the count, and the filter below drops a
  // count that is missing or zero.
  const badge = ({ activeIcon, badgeCount }: (typeof shown)[number]) => activeIcon || badgeCount;
  expect(
    shown.map((tab) => [tab.tabKey, badge(tab)].filter((part) => part).join(':')).join(' '),
  ).toBe(tabs);
});

test('mutual likes light the likes tab in the six-button layout alone', () => {
  const lit = (settings: object) =>
    tabBarTabs({ ...DefaultTemporaryAppSettings, ...settings }, counts)
      .filter(({ routes }) => routes.includes('SwipeMatchesMutual'))
      .map(({ tabKey }) => tabKey);
  expect(lit({})).toEqual([]);
  expect(lit(six)).toEqual(['likes']);
});
