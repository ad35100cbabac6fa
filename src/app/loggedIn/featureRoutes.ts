import type { ComponentType } from 'react';
import { AccountMenu } from '@/components/account/menu/AccountMenu';
import { ChatComp } from '@/components/chat/ChatComp';
import { MessagesComp } from '@/components/chat/MessagesComp';
import type { AppSettings } from '@/store/appSettings';
import { PlaceholderRoute } from './PlaceholderRoute';

export type FeatureRoute = {
  name: string;
  component: ComponentType;
  initialParams?: Record<string, unknown>;
  /** The route exists only while this switch is on. */
  setting?: keyof AppSettings;
};

const list = (
  name: string,
  tab: string,
  component: ComponentType = PlaceholderRoute,
): FeatureRoute => ({
  name,
  component,
  initialParams: { page: 1, tab },
});

/** Every screen of the logged-in area. */
export const featureRoutes: FeatureRoute[] = [
  { name: 'Home', component: PlaceholderRoute },
  { name: 'AccountMenu', component: AccountMenu },
  { name: 'Swipe', component: PlaceholderRoute, setting: 'swipe' },
  { name: 'Preferences', component: PlaceholderRoute, setting: 'preferences' },
  { name: 'SwipeMatches', component: PlaceholderRoute, setting: 'swipeMatches' },
  { name: 'SwipeMatchesMutual', component: PlaceholderRoute, setting: 'swipeMatches' },
  list('Message', 'received', MessagesComp),
  {
    name: 'Chat',
    component: ChatComp,
    initialParams: { userId: 0, getProfilePointer: 0, getMessagePointer: 0 },
  },
  list('Search', 'search'),
  list('Visits', 'byThem'),
  list('Match', 'matches'),
  list('Favorite', 'myFavorites'),
  list('Wink', 'incomingWinks'),
  {
    name: 'ProfileEdit',
    component: PlaceholderRoute,
    initialParams: { tab: false, openPhotoUpload: false },
  },
  { name: 'Account', component: PlaceholderRoute },
  { name: 'Notifications', component: PlaceholderRoute },
  { name: 'User', component: PlaceholderRoute },
  {
    name: 'DetailedAction',
    component: PlaceholderRoute,
    initialParams: { action: false, content: false },
  },
  { name: 'GiveFeedback', component: PlaceholderRoute },
  { name: 'PersonalityReport', component: PlaceholderRoute },
  { name: 'HelpCenter', component: PlaceholderRoute },
  list('NotInterested', 'notinterested'),
  list('Blocked', 'blocked'),
  {
    name: 'PhotoUpload',
    component: PlaceholderRoute,
    initialParams: { returnBack: false, isRegistration: false, fromWhere: '' },
  },
];
