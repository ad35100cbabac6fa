/*
 * Draws one tab from its key: `looks` gives the icon and the name, and the props decide between a
 * star, a count and no badge. A star takes precedence over a count. The count is worked out once
 * as text, and that text serves the badge, its width and the label for screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconStar } from '@/components/icons/Icons';
import {
  NewIconAccountMenuPage,
  NewIconHomePage,
  NewIconLikesPage,
  NewIconMessagesPage,
  NewIconNotificationsPage,
  NewIconSearchPage,
  NewIconSwipePage,
  NewIconVisitsPage,
} from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { Tab, TabKey } from './tabBarTabs';

/**
 * Everything may be left out; the defaults then give an unlit home tab without a badge. The routes
 * are excluded because the bar has already turned them into `isActive`.
 */
type Props = Partial<Omit<Tab, 'routes'>> & {
  isActive?: boolean;
  /** Writes the name in smaller letters, and takes as much room as it needs. */
  isNarrow?: boolean;
};

/**
 * Being a `Record` over `TabKey`, the table fails to compile when a new key has no icon and name.
 */
const looks: Record<TabKey, { Icon: typeof NewIconHomePage; label: TextKey }> = {
  home: { Icon: NewIconHomePage, label: 'page_title_homepage' },
  messages: { Icon: NewIconMessagesPage, label: 'page_title_messages' },
  swipe: { Icon: NewIconSwipePage, label: 'navigation_bar_explore' },
  search: { Icon: NewIconSearchPage, label: 'page_title_search' },
  likes: { Icon: NewIconLikesPage, label: 'navigation_bar_likes' },
  notifications: { Icon: NewIconNotificationsPage, label: 'page_title_notifications' },
  visits: { Icon: NewIconVisitsPage, label: 'page_title_visits' },
  account: { Icon: NewIconAccountMenuPage, label: 'navigation_bar_profile' },
};

/** One tab: its icon with what waits behind it, and its name. */
export function TabBarNavigationItem({
  tabKey = 'home',
  onPress,
  isActive = false,
  badgeCount = 0,
  activeIcon = '',
  isNarrow = false,
}: Props) {
  const { Icon, label } = looks[tabKey];
  const title = Language(label);
  // 99 is written in full and 100 becomes `99+`, so the badge never holds more than three
  // characters.
  const badge = badgeCount > 99 ? '99+' : String(badgeCount);
  const hasStar = activeIcon !== '';
  // Zero shows no badge, and a star hides the count: with `activeIcon` set and 5 waiting, only the
  // star appears, and the screen reader's label is the bare title. Without the star that label
  // ends in `, 5`.
  const hasCount = !hasStar && badgeCount > 0;
  return (
    <VVButton
      role="tab"
      aria-selected={isActive}
      accessibilityLabel={hasCount ? `${title}, ${badge}` : title}
      testID={`${tabKey}_button`}
      onPress={onPress}
      style={[styles.tab, isNarrow && styles.fittingTab]}
    >
      <View>
        <Icon size={VVStyle.responsiveSize(24)} active={isActive} />
        {(hasStar || hasCount) && (
          <View
            testID={`${tabKey}_badge`}
            style={[styles.badge, hasCount && badge.length > 1 && styles.wideBadge]}
          >
            {hasStar ? (
              <IconStar size={VVStyle.responsiveSize(10)} color={Colors.White} />
            ) : (
              <Text style={styles.count}>{badge}</Text>
            )}
          </View>
        )}
      </View>
      <Text
        numberOfLines={1}
        style={[styles.label, isNarrow && styles.smallLabel, isActive && styles.activeLabel]}
      >
        {title}
      </Text>
    </VVButton>
  );
}

/**
 * Later entries of a style array win, which the conditional styles rely on: `fittingTab` replaces
 * the zero basis that `flex: 1` gives, so narrow tabs start from the width of their content, and
 * `activeLabel` replaces the black of `label`. `wideBadge` moves the badge further to the right,
 * from -8 to -13, once its text has two characters or more, so that `12` or `99+` covers less of
 * the icon.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(3),
  },
  // The badge needs its room beside the icon under the shortest name too.
  fittingTab: { flexBasis: 'auto', minWidth: VVStyle.responsiveSize(52) },
  badge: {
    position: 'absolute',
    top: VVStyle.responsiveSize(-6),
    right: VVStyle.responsiveSize(-8),
    minWidth: VVStyle.responsiveSize(18),
    height: VVStyle.responsiveSize(18),
    borderRadius: VVStyle.responsiveSize(9),
    borderWidth: 2,
    borderColor: Colors.White,
    backgroundColor: '#FFB140',
    alignItems: 'center',
    justifyContent: 'center',
  },
  wideBadge: { right: VVStyle.responsiveSize(-13) },
  count: {
    paddingHorizontal: VVStyle.responsiveSize(3),
    fontSize: VVStyle.responsiveSize(10),
    lineHeight: VVStyle.responsiveSize(14),
    color: Colors.White,
    ...VVStyle.fontWeights.fontBold,
  },
  label: {
    maxWidth: '100%',
    fontSize: VVStyle.responsiveSize(10),
    lineHeight: VVStyle.responsiveSize(14),
    color: Colors.Black,
    textAlign: 'center',
    ...VVStyle.fontWeights.fontMedium,
  },
  smallLabel: { fontSize: VVStyle.responsiveSize(9) },
  activeLabel: { color: Colors.BrandColor },
});
