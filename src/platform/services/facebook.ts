import { AccessToken, AppEventsLogger, LoginManager, Settings } from 'react-native-fbsdk-next';
import { isAndroid } from '../platform';
import { settings } from '../settings';

export type FacebookAccess = { userId: string; accessToken: string };
export type FacebookEvent = 'ViewedContent' | 'AchievedLevel' | 'CompletedRegistration';

const on = settings.facebookAppId !== '';
if (on) Settings.initializeSDK();

async function currentAccess(): Promise<FacebookAccess | null> {
  const token = await AccessToken.getCurrentAccessToken();
  return token && { userId: token.userID, accessToken: token.accessToken };
}

/** Sign-in with Facebook and its app events; without an app id the service stays off. */
export const facebook = {
  /** What an earlier sign-in on this phone left, if anything. */
  currentAccess: async (): Promise<FacebookAccess | null> => (on ? currentAccess() : null),
  /** Nothing when the member cancels, empty texts when they agree but no access follows; fails when the service does. */
  async logIn(permissions: string[]): Promise<FacebookAccess | null> {
    if (!on) throw new Error('Facebook is not set up');
    if (isAndroid()) LoginManager.setLoginBehavior('native_with_fallback');
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
    return isCancelled ? null : ((await currentAccess()) ?? { userId: '', accessToken: '' });
  },
  /** A new token for the member who is signed in; nothing when nobody is. */
  async renewAccess(): Promise<FacebookAccess | null> {
    if (!on) return null;
    await AccessToken.refreshCurrentAccessTokenAsync();
    return currentAccess();
  },
  logOut() {
    if (on) LoginManager.logOut();
  },
  logEvent(name: FacebookEvent, parameters: Record<string, string> = {}) {
    if (!on) return;
    const names = AppEventsLogger.AppEventParams as Record<string, string>;
    const named = Object.entries(parameters).map(([key, value]) => [names[key] ?? key, value]);
    AppEventsLogger.logEvent(AppEventsLogger.AppEvents[name], Object.fromEntries(named));
  },
};
