/*
 * Draws a row with optional buttons on both sides of a title or logo. A screen names the buttons
 * it wants in preferredOptions; each name leads to an entry of one table, which holds the test id,
 * text, icon and navigation call. Two counts in the store decide whether the swipe and
 * notification icons get their indicator. The places of the buttons are fixed by the markup, not
 * by the order of the options or of the table.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  NewIconAccountMenuPage,
  NewIconAppLogo,
  NewIconBack,
  NewIconNotificationsPage,
  NewIconPreferencesPage,
  NewIconProfilePreviewPage,
  NewIconSearchPage,
  NewIconSwipePage,
} from '@/components/icons/NewIcons';
import { Language, type TextKey } from '@/localization/Language';
import {
  NavigateBack,
  NavigateToAccountMenu,
  NavigateToNotifications,
  NavigateToPreferencesPage,
  NavigateToProfilePreview,
  NavigateToSearch,
  NavigateToSwipe,
} from '@/navigation/NavigationFunctions';
import { useStore } from '@/store/store';
import { Colors } from '../Colors';
import { textStyles } from '../textStyles';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';

/** The buttons by the option that shows them. */
const buttons = {
  backButton: {
    id: 'header_back_button',
    label: 'profile_return',
    Icon: NewIconBack,
    onPress: NavigateBack,
  },
  preferencesButton: {
    id: 'header_preferences_button',
    label: 'account_menu_preferences',
    Icon: NewIconPreferencesPage,
    onPress: NavigateToPreferencesPage,
  },
  accountMenuButton: {
    id: 'header_account_menu_button',
    label: 'navigation_bar_profile',
    Icon: NewIconAccountMenuPage,
    onPress: NavigateToAccountMenu,
  },
  swipeButton: {
    id: 'header_swipe_button',
    label: 'navigation_bar_explore',
    showsLabel: true,
    Icon: NewIconSwipePage,
    onPress: NavigateToSwipe,
  },
  searchButton: {
    id: 'header_search_button',
    label: 'page_title_search',
    showsLabel: true,
    Icon: NewIconSearchPage,
    onPress: NavigateToSearch,
  },
  notificationsButton: {
    id: 'header_notifications_button',
    label: 'page_title_notifications',
    Icon: NewIconNotificationsPage,
    onPress: NavigateToNotifications,
  },
  profilePreview: {
    id: 'header_profile_preview_button',
    label: 'ui_shortcuts_preview',
    Icon: NewIconProfilePreviewPage,
    onPress: NavigateToProfilePreview,
  },
} satisfies Record<string, HeaderButton>;

/**
 * The common shape that the table's entries are checked against; satisfies keeps their exact keys,
 * from which the option names are derived.
 */
type HeaderButton = {
  id: string;
  /**
   * Read out by screen readers for each button, and also drawn as text where showsLabel is set.
   */
  label: TextKey;
  /** Written before the icon, too. */
  showsLabel?: boolean;
  /**
   * The indicator is undefined for buttons whose caller passes no news.
   */
  Icon: (props: { size: number; indicator?: boolean }) => ReactNode;
  onPress: () => void;
};
/**
 * A new entry in the table becomes an option by itself, but it appears only once the markup below
 * calls button with its name.
 */
type ButtonName = keyof typeof buttons;

/**
 * An option left out counts as false.
 */
export type HeaderOptions = Partial<Record<ButtonName, boolean>> & {
  /** Handed over by the screen: the header knows no feature. */
  boostIndicator?: ReactElement;
};
type Props = { title?: string; preferredOptions?: HeaderOptions };

/** More letters than this may need a second line between the buttons of a small phone. */
const titleLine = 26;

/** The header that most screens draw at their top. Without a title it shows the logo. */
export function VVGenericHeaderV2({ title = '', preferredOptions: shows = {} }: Props) {
  // The selector gives a boolean, not the count: going from 3 candidates to 2 leaves the result as
  // it was, and only reaching or leaving 0 changes it. A count not yet there is taken as 0.
  const hasCandidates = useStore(
    ({ temporaryAppState: { counts } }) => (counts.count_swipe_candidates ?? 0) > 0,
  );
  const hasNotifications = useStore(
    ({ temporaryAppState: { counts } }) => (counts.count_unseen_notifications ?? 0) > 0,
  );
  // With nothing at the right end, a spacer as wide as an icon button is put there. A header with
  // only backButton then has 44 units on either side and its title stays in the middle. The swipe
  // button doesn't count here, so the spacer follows it when it is the only one on the right.
  const endsEmpty = !(
    shows.profilePreview ||
    shows.boostIndicator ||
    shows.notificationsButton ||
    shows.searchButton
  );
  // A plain function called while rendering, not a component, so it must not use hooks that depend
  // on which buttons are shown.
  const button = (name: ButtonName, hasNews?: boolean) => {
    if (!shows[name]) return null;
    // The annotation widens the entry to HeaderButton; without it showsLabel couldn't be read,
    // since most entries don't have it.
    const { id, label, showsLabel, Icon, onPress }: HeaderButton = buttons[name];
    // Looked up while rendering, as the table holds only text keys.
    const text = Language(label);
    return (
      <VVButton
        testID={id}
        accessibilityLabel={text}
        onPress={onPress}
        style={[styles.button, showsLabel && styles.wideButton]}
      >
        {showsLabel && (
          <Text numberOfLines={1} style={styles.buttonText}>
            {text}
          </Text>
        )}
        <Icon size={VVStyle.responsiveSize(24)} indicator={hasNews} />
      </VVButton>
    );
  };
  // The centre takes the room the buttons leave. A title may wrap to two lines, and one of 27
  // letters or more gets the smaller type, while 26 still keep the normal one.
  return (
    <View style={styles.header}>
      {button('backButton')}
      {button('preferencesButton')}
      {button('accountMenuButton')}
      <View style={[styles.centre, title === '' ? styles.logoCentre : styles.titleCentre]}>
        {title === '' ? (
          <View testID="header_title_logo" role="heading" aria-label="Velvano">
            <NewIconAppLogo size={VVStyle.responsiveSize(18)} />
          </View>
        ) : (
          <Text
            role="heading"
            testID="header_title_text"
            numberOfLines={2}
            style={[styles.title, title.length > titleLine && styles.longTitle]}
          >
            {title}
          </Text>
        )}
      </View>
      {button('swipeButton', hasCandidates)}
      {button('searchButton')}
      {shows.boostIndicator && (
        <View testID="header_boost_indicator" style={styles.button}>
          {shows.boostIndicator}
        </View>
      )}
      {button('notificationsButton', hasNotifications)}
      {button('profilePreview')}
      {endsEmpty && <View testID="header_empty_right_button_area" style={styles.button} />}
    </View>
  );
}

/**
 * An icon button is at least 44 units wide and as high as the header. The buttons with text may
 * shrink, which cuts their text to one line and leaves the room to the centre.
 */
const styles = StyleSheet.create({
  header: {
    width: '100%',
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    backgroundColor: Colors.White,
  },
  button: {
    minWidth: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  wideButton: {
    flexShrink: 1,
    gap: VVStyle.responsiveSize(6),
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  buttonText: {
    flexShrink: 1,
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
  centre: {
    alignItems: 'center',
    justifyContent: 'center',
  },
  titleCentre: { flex: 1 },
  // In a narrow window the buttons' texts are shortened, never the logo.
  logoCentre: { flexGrow: 1, flexShrink: 0 },
  title: { ...textStyles.heading, maxWidth: '100%', textAlign: 'center' },
  longTitle: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(17),
  },
});
