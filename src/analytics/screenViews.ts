/*
 * Reports screens, events and the identity of the member to Firebase, and the member's id to
 * session replay. Unlike the milestone senders, these functions call the services directly, so an
 * exception reaches the caller.
 */
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { sessionReplay } from '@/platform/services/sessionReplay';
import { GetUserId, IsUserHasSession } from '@/store/session';
import { store } from '@/store/store';

type Params = { screen?: unknown; params?: unknown };

/** "App_Account_AccountMain": the route and up to two screens nested in it. */
export function screenName(route: string, params: Params = {}): string {
  // Without a screen of its own the route stands alone, even if something is nested deeper: `{
  // params: { screen: 'X' } }` on 'Landing' stays 'Landing'.
  if (!params.screen) return route;
  const nested = (params.params as Params | undefined)?.screen;
  // Dropping the missing level avoids a trailing "_undefined" or "_": 'App' with screen 'Chat'
  // gives 'App_Chat'.
  return [route, params.screen, nested].filter(Boolean).join('_');
}

export const FirebaseLogScreenView = (route: string, params: Params = {}) =>
  firebaseAnalytics.logScreenView(screenName(route, params));

export const FirebaseLogEvent = (name: string, parameters?: Record<string, string>) =>
  firebaseAnalytics.logEvent(name, parameters);

/** Tells who uses the phone; after a logout, that nobody known does. */
export function SetUserValuesForTrackingSystems(): void {
  // Read from the store on each call, so this has to run again after the login data changes.
  const { postLoginData } = store.getState().persisted;
  firebaseAnalytics.setUserId(IsUserHasSession() ? String(GetUserId()) : null);
  // Missing values go out as empty text, which overwrites the earlier value. For the age the
  // fallback sits inside `String`, which would otherwise yield "undefined".
  firebaseAnalytics.setUserProperties({
    age: String(postLoginData.user_age ?? ''),
    age_group: postLoginData.user_age_group ?? '',
    gender: postLoginData.user_gender_text ?? '',
    location: postLoginData.user_city_text ?? '',
  });
}

export const SetClarityUserId = (userId: number) => sessionReplay.setUserId(String(userId));
