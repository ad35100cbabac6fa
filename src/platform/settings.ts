import { defaultOrigin, liveChannelOrigin } from './device/defaultOrigin';

/** A build setting: `EXPO_PUBLIC_…` variables have to be read by their full name to reach the bundle. */
const given = (value: string | undefined, fallback: string) => value?.trim() || fallback;

const apiBaseUrl = given(process.env.EXPO_PUBLIC_API_URL, defaultOrigin);

/** What the operator supplies when building the app. An outside service without its key stays off. */
export const settings = {
  /** Base address of the backend, without a slash at the end. */
  apiBaseUrl,
  /** Other backends for developers, such as "staging=https://staging.example.com dev=https://dev.example.com". */
  apiEnvironments: Object.fromEntries(
    given(process.env.EXPO_PUBLIC_API_ENVIRONMENTS, '')
      .split(' ')
      .map((environment) => environment.split('=')),
  ) as Record<string, string | undefined>,
  /** Address of the server of the anonymous silhouettes. */
  staticImageHost: given(process.env.EXPO_PUBLIC_STATIC_HOST, apiBaseUrl),
  userAgent: given(process.env.EXPO_PUBLIC_USER_AGENT, 'Velvano'),
  bundleIdentifier: given(process.env.EXPO_PUBLIC_BUNDLE_ID, 'com.example.velvano'),
  /** The app in the store, by link or package name: opened for an update that names no address itself. */
  storePage: given(process.env.EXPO_PUBLIC_STORE_PAGE, 'com.example.velvano'),
  growthbook: {
    apiHost: given(process.env.EXPO_PUBLIC_GROWTHBOOK_HOST, ''),
    clientKey: given(process.env.EXPO_PUBLIC_GROWTHBOOK_KEY, ''),
  },
  bugsnagKey: given(process.env.EXPO_PUBLIC_BUGSNAG_KEY, ''),
  /** The attribution service's app tokens, and its event tokens as "key:token" pairs with blanks between. */
  adjust: {
    androidAppToken: given(process.env.EXPO_PUBLIC_ADJUST_ANDROID_TOKEN, ''),
    iosAppToken: given(process.env.EXPO_PUBLIC_ADJUST_IOS_TOKEN, ''),
    androidEvents: given(process.env.EXPO_PUBLIC_ADJUST_ANDROID_EVENTS, ''),
    iosEvents: given(process.env.EXPO_PUBLIC_ADJUST_IOS_EVENTS, ''),
  },
  clarityId: given(process.env.EXPO_PUBLIC_CLARITY_ID, ''),
  facebookAppId: given(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID, ''),
  /** Any text switches Firebase on, once its two configuration files in `config/` are the operator's. */
  firebase: given(process.env.EXPO_PUBLIC_FIREBASE, ''),
  /** Any text lets the app tell each step on the way to push messages in the console. */
  pushLogs: given(process.env.EXPO_PUBLIC_PUSH_LOGS, ''),
  /** The live channel: a key and a cluster, or the address of an own host. */
  liveChannel: {
    key: given(process.env.EXPO_PUBLIC_PUSHER_KEY, 'velvano'),
    cluster: given(process.env.EXPO_PUBLIC_PUSHER_CLUSTER, 'eu'),
    host: given(process.env.EXPO_PUBLIC_PUSHER_HOST, liveChannelOrigin),
  },
  /** Query name under which the Instagram connection address carries the member's profile pointer. */
  instagramQueryName: given(process.env.EXPO_PUBLIC_INSTAGRAM_QUERY_NAME, 'get_profile_pointer'),
  /** The service's own page, which the feed's banner opens. */
  instagramPage: given(process.env.EXPO_PUBLIC_INSTAGRAM_PAGE, 'https://www.instagram.com/'),
  /** Encryption key of the first-event store: ten lower-case letters. */
  firstEventStoreKey: given(process.env.EXPO_PUBLIC_FIRST_EVENT_STORE_KEY, 'firstevent'),
  /** Two general-purpose sites, another dating service, this service's own site: see the reachability check. */
  reachabilityProbes: given(process.env.EXPO_PUBLIC_PROBES, '').split(' ').filter(Boolean),
} as const;
