/*
 * Lists the screens behind the login as plain data, which the feature stack filters by the
 * settings and turns into routes. An entry without a switch is there for every member;
 * SwipeMatches and SwipeMatchesMutual share one, so they come and go together. The imports are
 * static: whatever loads this table loads all of its screens too, which is why it belongs to the
 * part that is loaded after the start.
 */
import type { ComponentType } from 'react';
import { AccountNavigation } from '@/components/account/AccountNavigation';
import { AccountMenu } from '@/components/account/menu/AccountMenu';
import { ChatComp } from '@/components/chat/ChatComp';
import { MessagesComp } from '@/components/chat/MessagesComp';
import { DetailedActions } from '@/components/detailedAction/DetailedActions';
import { GiveFeedbackComp } from '@/components/helpCenter/feedback/GiveFeedbackComp';
import { HelpCenterComp } from '@/components/helpCenter/HelpCenterComp';
import {
  BlockedComp,
  FavoriteComp,
  MatchesComp,
  NotInterestedComp,
  VisitsComp,
  WinkComp,
} from '@/components/matches/memberListScreens';
import { HomeComp } from '@/components/newsFeed/HomeComp';
import { NotificationsComp } from '@/components/notifications/NotificationsComp';
import { PhotoUploadComp } from '@/components/photoUpload/several/PhotoUploadComp';
import { PersonalityReportNavigation } from '@/components/profile/harmony/report/PersonalityReportNavigation';
import { ProfileNavigation } from '@/components/profile/page/ProfileNavigation';
import { ProfileEditScreen } from '@/components/profileEdit/screen/ProfileEditScreen';
import { SearchComp } from '@/components/search/SearchComp';
import { SwipeScreen } from '@/components/swipe/deck/SwipeScreen';
import { SwipeMatchesMutualScreen } from '@/components/swipe/likes/SwipeMatchesMutualScreen';
import { SwipeMatchesScreen } from '@/components/swipe/likes/SwipeMatchesScreen';
import { PreferencesScreen } from '@/components/swipe/preferences/PreferencesScreen';
import type { FeatureRoutes, FoundParams, ListRoutes } from '@/navigation/routes';
import type { AppSettings } from '@/store/appSettings';

/**
 * A union with one member per route name, made by indexing the mapped type with its own keys. It
 * ties the params to the name: an entry named Chat can't carry those of PhotoUpload, which a
 * single type with a union of names would let through. It doesn't make the table complete, since
 * an array may leave out a name or hold it twice without a type error.
 */
type FeatureRoute = {
  [Name in keyof FeatureRoutes]: {
    name: Name;
    component: ComponentType;
    /**
     * What the screen starts with. Chat, for example, begins with a userId of 0 and both pointers
     * at 0, so its fields are there from the start.
     */
    initialParams?: FoundParams<Name>;
    /** The route exists only while this switch is on. */
    setting?: keyof AppSettings;
  };
}[keyof FeatureRoutes];

/**
 * Builds the entry of a screen that has pages and tabs, starting at page 1: list('Visits',
 * 'byThem', VisitsComp) gives the params { page: 1, tab: 'byThem' }. The name must be a list
 * route, but the tab is any string, so a misspelled one passes the compiler. No switch is set, so
 * these routes are always there.
 */
const list = (name: keyof ListRoutes, tab: string, component: ComponentType): FeatureRoute => ({
  name,
  component,
  initialParams: { page: 1, tab },
});

/** Every screen of the logged-in area. */
export const featureRoutes: FeatureRoute[] = [
  { name: 'Home', component: HomeComp },
  { name: 'AccountMenu', component: AccountMenu },
  { name: 'Swipe', component: SwipeScreen, setting: 'swipe' },
  { name: 'Preferences', component: PreferencesScreen, setting: 'preferences' },
  { name: 'SwipeMatches', component: SwipeMatchesScreen, setting: 'swipeMatches' },
  { name: 'SwipeMatchesMutual', component: SwipeMatchesMutualScreen, setting: 'swipeMatches' },
  list('Message', 'received', MessagesComp),
  {
    name: 'Chat',
    component: ChatComp,
    initialParams: { userId: 0, getProfilePointer: 0, getMessagePointer: 0 },
  },
  list('Search', 'search', SearchComp),
  list('Visits', 'byThem', VisitsComp),
  list('Match', 'matches', MatchesComp),
  list('Favorite', 'myFavorites', FavoriteComp),
  list('Wink', 'incomingWinks', WinkComp),
  {
    name: 'ProfileEdit',
    component: ProfileEditScreen,
    initialParams: { tab: false, openPhotoUpload: false },
  },
  { name: 'Account', component: AccountNavigation },
  { name: 'Notifications', component: NotificationsComp },
  { name: 'User', component: ProfileNavigation },
  {
    name: 'DetailedAction',
    component: DetailedActions,
    initialParams: { action: false, content: false },
  },
  { name: 'GiveFeedback', component: GiveFeedbackComp },
  { name: 'PersonalityReport', component: PersonalityReportNavigation },
  { name: 'HelpCenter', component: HelpCenterComp },
  list('NotInterested', 'notinterested', NotInterestedComp),
  list('Blocked', 'blocked', BlockedComp),
  {
    name: 'PhotoUpload',
    component: PhotoUploadComp,
    initialParams: { returnBack: false, isRegistration: false, fromWhere: '' },
  },
];
