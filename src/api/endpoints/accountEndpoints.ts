/*
 * Declares the operations around an account: logging in and out, signing up, settings, connected
 * networks, subscriptions and removal. Each endpointLayers call turns a table of operations into
 * four exports: a request builder, a layer that prepares a request for a client, a bound factory
 * and a class. Table entries made with open go out without the configured key, the plain ones with
 * it. The names after a path become arguments in that order, so moving one changes the calls.
 * json<T>() gives the body a type for the compiler; T is gone at run time and checks nothing
 * there.
 */
import { endpointLayers } from './endpointLayers';
import { get, json, open, post, put, remove } from './endpointTable';

/** What every login and sign-up tells about the device and the way to the app. */
interface Origin {
  device_token: string;
  itunes_unique_vendor_identifier: string;
  source: string;
  ios_device_check_token: string;
  gclid: string;
  fbp: string;
  fbc: string;
}

/**
 * Stops short of the Android identifiers, which is why login/apple uses this type and not Login.
 */
interface AppleLogin extends Origin {
  ios_idfa: string;
  is_limit_ad_tracking_enabled: boolean;
}

interface Login extends AppleLogin {
  android_id: string;
  android_advertising_id: string;
}

/**
 * No member is optional, so callers have to write each one. A value may still be undefined and is
 * then left out of the JSON, while null would be sent.
 */
interface SignUp extends Login {
  referrer: string;
  utm_source: string;
  utm_medium: string;
  utm_campaign: string;
  referrer_user_id: number;
  appsflyer_id: string;
  landing_page: string;
  utm_term: string;
  ad_group_id: string;
  gelir_ortaklari_aff_id: string;
  carrier: string;
  is_emulator: boolean;
  /**
   * Text, unlike the screen sizes below, which are numbers.
   */
  battery_percentage: string;
  /**
   * A single string, as is currencies, so a caller with a list has to turn it into text first.
   */
  locales: string;
  temperature_unit: string;
  uses_metric_system: boolean;
  currencies: string;
  country: string;
  screen_width: number;
  looking_for_gender: number;
  screen_height: number;
  /**
   * Text and not a boolean, unlike the uses_ members.
   */
  loggedin_before: string;
  custom_ab_test_info: string;
  time_zone: string;
  uses_auto_time_zone: boolean;
  uses_auto_date_and_time: boolean;
  calendar: string;
}

type EmailSignUp = SignUp & {
  email: string;
  /**
   * Separate from looking_for_gender, which comes with SignUp; an email sign-up sends both
   * numbers.
   */
  gender: number;
  password: string;
  name: string;
};
type FacebookSignUp = SignUp & { facebook_user_id: string; facebook_access_token: string };
/**
 * Holds text, so an object has to be serialized before it goes in. It then travels as a string
 * inside the JSON body.
 */
type AppleSignUp = SignUp & { apple_signup_json: string };

/**
 * Renewing the access token is open: the refresh token in the body does the work, and the call
 * doesn't depend on a key that may have run out. Logging out does send the key. Its two switches
 * are numbers, not booleans.
 */
export const {
  AuthorizationApiParamCreator,
  AuthorizationApiFp,
  AuthorizationApiFactory,
  AuthorizationApi,
} = endpointLayers('Authorization', {
  apiUserV102AccessTokenPost: open.post('access_token', json<{ refresh_token: string }>()),
  apiUserV102LogoutPost: post(
    'logout',
    json<{ redirect: number; remove_persistent_login: number; logout_reason: string }>(),
  ),
});

/**
 * json() without a type names no members, so the compiler cannot point out a misspelt one here.
 */
export const {
  CloseSmsNotificationsApiParamCreator,
  CloseSmsNotificationsApiFp,
  CloseSmsNotificationsApiFactory,
  CloseSmsNotificationsApi,
} = endpointLayers('CloseSmsNotifications', {
  apiUserV102UnsubscribeSmsPost: open.post('unsubscribe/sms', json()),
});

/**
 * Has neither names nor json, so the call takes no values and sends no body.
 */
export const {
  EmailApprovalApiParamCreator,
  EmailApprovalApiFp,
  EmailApprovalApiFactory,
  EmailApprovalApi,
} = endpointLayers('EmailApproval', {
  apiUserV102EmailApprovalPost: post('email_approval'),
});

/**
 * These are open and carry an auth_code instead of the key. Reading and changing the subscription
 * share one address: the GET takes its values as separate arguments for the query, the PUT as
 * members of one body.
 */
export const {
  EmailSubscriptionApiParamCreator,
  EmailSubscriptionApiFp,
  EmailSubscriptionApiFactory,
  EmailSubscriptionApi,
} = endpointLayers('EmailSubscription', {
  apiUserV102EmailComplaintUnsubscribePost: open.post(
    'email/complaint/unsubscribe',
    json<{ receiver_user_id: number; auth_code: string }>(),
  ),
  apiUserV102EmailSubscriptionGet: open.get(
    'email/subscription',
    'receiver_user_id',
    'auth_code',
    'notification_type_string',
  ),
  apiUserV102EmailSubscriptionPut: open.put(
    'email/subscription',
    json<{
      receiver_user_id: number;
      auth_code: string;
      /**
       * A number, so a boolean from a switch has to be converted.
       */
      is_subscribed: number;
      notification_type_string: string;
    }>(),
  ),
});

/**
 * The whole group is open, because a caller who is logging in has no key yet. The bodies differ in
 * their base type: notification tokens need Origin, Apple needs AppleLogin, and the access token,
 * Facebook and email logins need the full Login. Google names no members.
 */
export const { LoginApiParamCreator, LoginApiFp, LoginApiFactory, LoginApi } = endpointLayers(
  'Login',
  {
    apiUserV102LoginAccessTokenPost: open.post(
      'login/access_token',
      json<Login & { access_token: string }>(),
    ),
    apiUserV102LoginApplePost: open.post(
      'login/apple',
      json<AppleLogin & { apple_login_json: string }>(),
    ),
    apiUserV102LoginFacebookPost: open.post(
      'login/facebook',
      json<Login & { facebook_user_id: string; facebook_access_token: string }>(),
    ),
    apiUserV102LoginGooglePost: open.post('login/google', json()),
    apiUserV102LoginNotificationAccessTokenPost: open.post(
      'login/notification_access_token',
      json<Origin & { notification_access_token: string }>(),
    ),
    apiUserV102LoginPersistentGet: open.get('login/persistent'),
    apiUserV102LoginPost: open.post('login', json<Login & { email: string; password: string }>()),
  },
);

export const {
  PrivacySettingsApiParamCreator,
  PrivacySettingsApiFp,
  PrivacySettingsApiFactory,
  PrivacySettingsApi,
} = endpointLayers('PrivacySettings', {
  apiUserV102MePrivacySettingsGet: get('me/privacy_settings'),
  apiUserV102MePrivacySettingsPut: put('me/privacy_settings', json()),
});

/**
 * login/session and session are different addresses, and both can be read. The DELETE takes no
 * argument, so it cannot name a session.
 */
export const { SessionApiParamCreator, SessionApiFp, SessionApiFactory, SessionApi } =
  endpointLayers('Session', {
    apiUserV102LoginSessionGet: get('login/session'),
    apiUserV102SessionDelete: remove('session'),
    apiUserV102SessionGet: get('session'),
  });

/**
 * Two operations are open although they lie below me/, since someone who forgot a password cannot
 * log in: one asks for the reset by email address, the other sets the new password with an
 * auth_code. Member names are sent as written, so newpassword, new_value and password_confirm must
 * keep their spellings.
 */
export const { SettingsApiParamCreator, SettingsApiFp, SettingsApiFactory, SettingsApi } =
  endpointLayers('Settings', {
    apiUserV102MeAccountGet: get('me/account'),
    apiUserV102MeChangePhoneNumberPut: put(
      'me/change_phone_number',
      json<{ phone_number: string }>(),
    ),
    apiUserV102MeEmailPasswordsResetPost: open.post(
      'me/email/passwords/reset',
      json<{ email: string }>(),
    ),
    apiUserV102MeEmailPut: put('me/email', json<{ new_email: string }>()),
    apiUserV102MeNamePut: put('me/name', json<{ old_name: string; new_name: string }>()),
    apiUserV102MePasswordForgottenPut: open.put(
      'me/password/forgotten',
      json<{ email: string; newpassword: string; auth_code: string }>(),
    ),
    apiUserV102MePasswordPut: put(
      'me/password',
      json<{ old_password: string; new_value: string; password_confirm: string }>(),
    ),
    apiUserV102MePlaySoundGet: get('me/play_sound'),
    apiUserV102MeProfilePrivacyPut: put(
      'me/profile_privacy',
      json<{ new_value: number | string }>(),
    ),
    apiUserV102MeSettingsGet: get('me/settings'),
    apiUserV102PhoneSendConfirmationPost: post(
      'phone/send_confirmation',
      json<{ phone_number: string; country_code: string }>(),
    ),
    apiUserV102PhoneVerifyPut: put(
      'phone/verify',
      json<{ approval_code: string; approve_type: string }>(),
    ),
  });

/**
 * Open like the logins, as there is no account yet. Each typed body is SignUp plus what its own
 * way of signing up needs.
 */
export const { SignUpApiParamCreator, SignUpApiFp, SignUpApiFactory, SignUpApi } = endpointLayers(
  'SignUp',
  {
    apiUserV102RegisterApplePost: open.post('register/apple', json<AppleSignUp>()),
    apiUserV102RegisterFacebookPost: open.post('register/facebook', json<FacebookSignUp>()),
    apiUserV102RegisterGooglePost: open.post('register/google', json()),
    apiUserV102RegisterPost: open.post('register', json<EmailSignUp>()),
  },
);

/**
 * A trailing ? marks an argument that may be left out. Arguments go by position, so giving the
 * albums call just a token means passing undefined first. In the DELETE, the first argument,
 * social_network, has no place in the path and goes to the query, while the second,
 * socialNetwork2, fills the placeholder.
 */
export const {
  SocialNetworksApiParamCreator,
  SocialNetworksApiFp,
  SocialNetworksApiFactory,
  SocialNetworksApi,
} = endpointLayers('SocialNetworks', {
  apiUserV102MeConnectsFacebookPost: post('me/connects/facebook', json<{ access_token: string }>()),
  apiUserV102MeConnectsInstagramPost: post(
    'me/connects/instagram',
    json<{ code: string; redirect_uri: string }>(),
  ),
  apiUserV102MeConnectsPhoneGet: get('me/connects/phone'),
  apiUserV102MeConnectsSocialNetworkDelete: remove(
    'me/connects/{socialNetwork2}',
    'social_network',
    'socialNetwork2',
  ),
  apiUserV102MeConnectsSpotifyPost: post(
    'me/connects/spotify',
    json<{ access_token: string; refresh_token: string }>(),
  ),
  apiUserV102MePhotosRefreshForInstagramConnectedUsersGet: get(
    'me/photos/refresh/for/instagram/connected/users',
  ),
  apiUserV102MeRefreshSpotifyPut: put('me/refresh/spotify'),
  apiUserV102MeSocialNetworkBadgePut: put(
    'me/social_network_badge',
    json<{ social_network: string; show_badge: number }>(),
  ),
  apiUserV102MeSocialNetworkInstagramPhotosGet: get('me/social_network/instagram/photos', 'next?'),
  apiUserV102MeSpotifyArtistsGet: get('me/spotify/artists'),
  apiUserV102MeSpotifyArtistsPut: put(
    'me/spotify/artists',
    json<{ selected_artist_id_json: string }>(),
  ),
  apiUserV102SocialNetworkFacebookAlbumsGet: get(
    'social_network/facebook/albums',
    'facebook_user_id?',
    'access_token?',
  ),
  apiUserV102SocialNetworkFacebookAlbumsPhotosGet: get(
    'social_network/facebook/albums/photos',
    'facebook_album_id',
    'access_token?',
  ),
});

export const {
  SubscriptionSmsApiParamCreator,
  SubscriptionSmsApiFp,
  SubscriptionSmsApiFactory,
  SubscriptionSmsApi,
} = endpointLayers('SubscriptionSms', {
  apiUserV102SubscriptionSmsGet: open.get('subscription/sms', 'unsubscribe_hash?'),
});

/**
 * The placeholder in the path is what gives this operation its argument; no name is listed after
 * it.
 */
export const {
  UpdateEmailApprovalStatusApiParamCreator,
  UpdateEmailApprovalStatusApiFp,
  UpdateEmailApprovalStatusApiFactory,
  UpdateEmailApprovalStatusApi,
} = endpointLayers('UpdateEmailApprovalStatus', {
  apiUserV102EmailApprovalHashidsPut: open.put('email_approval/{hashids}'),
});

/**
 * Removing the account takes fourteen optional values by position, so a reason_text alone needs
 * ten undefined arguments before it. Add new names at the end, or existing calls will fill the
 * wrong parameters. me/offline is open and identifies the account by its two required arguments
 * instead of the key. An absent body for the PUT on me is sent as {}.
 */
export const { UserApiParamCreator, UserApiFp, UserApiFactory, UserApi } = endpointLayers('User', {
  apiUserV102MeDelete: remove(
    'me',
    'password?',
    'togetherness_find_here?',
    'friend_name?',
    'togetherness_find_my_social?',
    'togetherness_find_other_site?',
    'other_website?',
    'cancel_my_search?',
    'too_much_user_invite?',
    'slightly_user_invite?',
    'too_much_get_email?',
    'reason_text?',
    'fresh_start?',
    'togetherness_elsewhere?',
    'other?',
  ),
  apiUserV102MeHidePut: put('me/hide', json<{ password: string; reason: string }>()),
  apiUserV102MeOfflineDelete: open.delete('me/offline', 'email_or_phone_number', 'password'),
  apiUserV102MePut: put('me', json<{ profile_parameters: Record<string, unknown> }>()),
  apiUserV102UserDeleteReasonsGet: get('user_delete_reasons'),
});
