/*
 * Lists the account menu's rows as data: a text, an icon, what a press calls, and a test on the
 * app settings. AccountMenuButtonsList applies the tests and draws what passes in the order given
 * here. Some rows pass whatever the settings are; the others follow one or two of them, so an area
 * that is switched off loses its row.
 */
import { IconAccountMenuMatches } from '@/components/icons/Icons';
import {
  NewIconAccountPage,
  NewIconFavoritesPage,
  NewIconHelpPage,
  NewIconNotificationsPage,
  NewIconPreferencesPage,
  NewIconProfileEditPage,
  NewIconProfilePreviewPage,
  NewIconSearchPage,
  NewIconSwipePage,
  NewIconVisitsPage,
  NewIconWinksPage,
} from '@/components/icons/NewIcons';
import type { TextKey } from '@/localization/Language';
import {
  NavigateToAccount,
  NavigateToFavorites,
  NavigateToHelpPages,
  NavigateToMatches,
  NavigateToNotifications,
  NavigateToPreferencesPage,
  NavigateToProfileEdit,
  NavigateToProfilePreview,
  NavigateToSearch,
  NavigateToSwipe,
  NavigateToVisits,
  NavigateToWinks,
} from '@/navigation/NavigationFunctions';
import type { AppSettings } from '@/store/appSettings';

type AccountMenuRow = {
  /**
   * Is both the React key and the end of the row's testID, so it has to be unique: 'visits' gives
   * account_menu_row_visits.
   */
  key: string;
  title: TextKey;
  /**
   * Typed after one of the icons, so any component that accepts the same props fits, such as
   * IconAccountMenuMatches from the other icon module.
   */
  Icon: typeof NewIconAccountPage;
  /**
   * Handed to the button's onPress as it is. A function that needs an argument of its own has to
   * be wrapped, as in the help row.
   */
  clickFunction: () => void;
  /** The row stands there only when this gives true. */
  showDecision: (settings: AppSettings) => boolean;
};

/**
 * The test for rows that depend on no setting: profile editing, preview, account and
 * notifications.
 */
const always = () => true;

/** The ways from the account menu into the app's areas, in their order. */
export const accountMenuRows: AccountMenuRow[] = [
  {
    key: 'profileEdit',
    title: 'edit_profile',
    Icon: NewIconProfileEditPage,
    clickFunction: NavigateToProfileEdit,
    showDecision: always,
  },
  {
    key: 'profilePreview',
    title: 'ui_shortcuts_preview',
    Icon: NewIconProfilePreviewPage,
    clickFunction: NavigateToProfilePreview,
    showDecision: always,
  },
  {
    key: 'preferences',
    title: 'account_menu_preferences',
    Icon: NewIconPreferencesPage,
    clickFunction: NavigateToPreferencesPage,
    // The setting itself is the answer: false takes the row away, true leaves it in. The other
    // rows with a single setting work in the same way.
    showDecision: ({ preferences }) => preferences,
  },
  {
    key: 'search',
    title: 'page_title_search',
    Icon: NewIconSearchPage,
    clickFunction: NavigateToSearch,
    showDecision: ({ search }) => search,
  },
  {
    key: 'swipe',
    title: 'navigation_bar_explore',
    Icon: NewIconSwipePage,
    clickFunction: NavigateToSwipe,
    // Needs both settings: with swipe on but sixButtonBottomNavigationBar off there is no row
    // here, and the same holds the other way round.
    showDecision: ({ sixButtonBottomNavigationBar, swipe }) =>
      sixButtonBottomNavigationBar && swipe,
  },
  {
    key: 'matches',
    title: 'page_title_suitable_members',
    Icon: IconAccountMenuMatches,
    clickFunction: NavigateToMatches,
    showDecision: ({ matches }) => matches,
  },
  {
    key: 'visits',
    title: 'ui_left_menu_profile_visits',
    Icon: NewIconVisitsPage,
    clickFunction: NavigateToVisits,
    showDecision: ({ visits }) => visits,
  },
  {
    key: 'favorites',
    title: 'ui_favorites',
    Icon: NewIconFavoritesPage,
    clickFunction: NavigateToFavorites,
    showDecision: ({ favorites }) => favorites,
  },
  {
    key: 'winks',
    title: 'ui_winks',
    Icon: NewIconWinksPage,
    clickFunction: NavigateToWinks,
    showDecision: ({ winks }) => winks,
  },
  {
    key: 'account',
    title: 'page_title_account',
    Icon: NewIconAccountPage,
    clickFunction: NavigateToAccount,
    showDecision: always,
  },
  {
    key: 'notifications',
    title: 'page_title_notifications',
    Icon: NewIconNotificationsPage,
    clickFunction: NavigateToNotifications,
    showDecision: always,
  },
  {
    key: 'help',
    title: 'ios_help_page_title',
    Icon: NewIconHelpPage,
    // Wrapped because the page's name has to go with the call. Written without the arrow function,
    // it would navigate while the module loads instead of on a press.
    clickFunction: () => NavigateToHelpPages('HelpCenterMain'),
    showDecision: ({ help }) => help,
  },
];
