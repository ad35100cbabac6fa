import { useRoute } from '@react-navigation/native';
import {
  NewIconAccountPage,
  NewIconCamera,
  NewIconFavoritesPage,
  NewIconHelpPage,
  NewIconHomePage,
  NewIconLikesPage,
  NewIconMessagesPage,
  NewIconNotificationsPage,
  NewIconPreferencesPage,
  NewIconProfileEditPage,
  NewIconProfilePreviewPage,
  NewIconSearchPage,
  NewIconSwipePage,
  NewIconVisitsPage,
  NewIconWinksPage,
} from '@/components/icons/NewIcons';
import { PlaceholderScreen } from '@/components/PlaceholderScreen';
import { Colors } from '@/components/user-interface/Colors';
import type { HeaderOptions } from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { AppSettings } from '@/store/appSettings';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';

type Look = {
  Icon: typeof NewIconHomePage;
  title?: TextKey;
  headerOptions?: (settings: AppSettings) => HeaderOptions;
  offersLogout?: boolean;
};

const looks: Record<string, Look> = {
  Home: {
    Icon: NewIconHomePage,
    headerOptions: ({ sixButtonBottomNavigationBar, swipe }) => ({
      backButton: false,
      accountMenuButton: true,
      boostIndicator: true,
      swipeButton: sixButtonBottomNavigationBar && swipe,
      notificationsButton: !sixButtonBottomNavigationBar,
    }),
  },
  Swipe: {
    Icon: NewIconSwipePage,
    title: 'navigation_bar_explore',
    headerOptions: ({ preferences }) => ({ preferencesButton: preferences, boostIndicator: true }),
  },
  Preferences: { Icon: NewIconPreferencesPage, title: 'account_menu_preferences' },
  SwipeMatches: { Icon: NewIconLikesPage, title: 'navigation_bar_likes' },
  SwipeMatchesMutual: { Icon: NewIconLikesPage, title: 'navigation_bar_likes' },
  Search: { Icon: NewIconSearchPage, title: 'page_title_search' },
  Visits: { Icon: NewIconVisitsPage, title: 'page_title_visits' },
  Match: { Icon: NewIconLikesPage, title: 'page_title_suitable_members' },
  Favorite: { Icon: NewIconFavoritesPage, title: 'page_title_favorites' },
  Wink: { Icon: NewIconWinksPage, title: 'ui_winks' },
  ProfileEdit: { Icon: NewIconProfileEditPage, title: 'edit_profile' },
  Account: { Icon: NewIconAccountPage, title: 'page_title_account', offersLogout: true },
  Notifications: { Icon: NewIconNotificationsPage, title: 'page_title_notifications' },
  User: { Icon: NewIconProfilePreviewPage },
  GiveFeedback: { Icon: NewIconMessagesPage },
  PersonalityReport: { Icon: NewIconProfilePreviewPage, title: 'ui_character_analysis' },
  HelpCenter: { Icon: NewIconHelpPage, title: 'ios_help_page_title' },
  NotInterested: { Icon: NewIconProfilePreviewPage, title: 'not_interested_users_page_title' },
  Blocked: { Icon: NewIconProfilePreviewPage, title: 'blocked_users_page_title' },
  PhotoUpload: { Icon: NewIconCamera, title: 'photo_upload_modal_title' },
};
const usualLook: Look = { Icon: NewIconLikesPage };

/** Stands at every route whose own screen is still on its way. */
export function PlaceholderRoute() {
  const { name } = useRoute();
  const settings = GetTemporaryAppSettings();
  const { Icon, title, headerOptions, offersLogout } = looks[name] ?? usualLook;
  return (
    <PlaceholderScreen
      name={name}
      title={title && Language(title)}
      icon={<Icon size={VVStyle.responsiveSize(40)} color={Colors.BrandColor} />}
      headerOptions={headerOptions?.(settings)}
      offersLogout={offersLogout}
    />
  );
}
