/*
 * Turns account actions such as logging in, signing up, changing settings and deleting the account
 * into endpoint calls. A method hands its arguments to an endpoint operation, which gives back a
 * function still waiting for the request config. That function goes, with an identifier and
 * options, to dataOf, itemsOf, envelopeOf or successOf, which decides what the caller receives.
 * Only isForgotten sends its request by itself, and only Logout changes the config on the way.
 * Nothing is remembered between calls. Most arguments are positional strings, so their order is
 * part of the contract with the callers.
 */
import {
  AuthorizationApi,
  EmailApprovalApi,
  EmailSubscriptionApi,
  LoginApi,
  SessionApi,
  SettingsApi,
  SignUpApi,
  SocialNetworksApi,
  UpdateEmailApprovalStatusApi,
  UserApi,
} from '../endpoints/accountEndpoints';
import { GetAuthorisationToken } from '../platformConfig';
import type {
  AccountAnswer,
  DeleteReason,
  EmptyRecord,
  FacebookAlbum,
  FacebookPhoto,
  InstagramPhoto,
  InstagramPhotosAnswer,
  LoginAnswer,
  ProfileUpdateAnswer,
  SessionAnswer,
  SettingsAnswer,
  SignUpAnswer,
} from '../records';
import { getAPIConfig } from '../requestConfig';
import type { WasDone } from './onceOnly';
import {
  dataOf,
  envelopeOf,
  itemsOf,
  type OperationCall,
  operationsOf,
  successOf,
  type Unread,
} from './serviceCall';
import { hasSessionEnded } from './sessionRenewal';

/**
 * Binding a class sends nothing. The bound function takes an operation's name and arguments, and
 * the request leaves only when the result is called with a config, as isForgotten does below.
 * Classes with a single operation in use are bound inside their method instead.
 */
const authorizationApi = operationsOf(AuthorizationApi);
const emailSubscriptionApi = operationsOf(EmailSubscriptionApi);
const loginApi = operationsOf(LoginApi);
const networksApi = operationsOf(SocialNetworksApi);
const sessionApi = operationsOf(SessionApi);
const settingsApi = operationsOf(SettingsApi);
const signUpApi = operationsOf(SignUpApi);
const userApi = operationsOf(UserApi);

/** Whether the server knows the member no more. No new session is asked for: its refusal would be a logout. */
const isForgotten: WasDone = async () => {
  // Three outcomes are kept apart: an answer means the member still exists, an ended session means
  // the member is gone, and any other failure says nothing about it.
  try {
    // Only the fact of an answer counts, so its content is not looked at. The config is made here,
    // at the time of asking, and so carries the bearer that is current now.
    await sessionApi('SessionGet')(getAPIConfig());
    return false;
  } catch (failure) {
    // A lost connection must not pass for a deleted account, so a failure that is not an ended
    // session is thrown on instead of becoming true or false.
    if (hasSessionEnded(failure)) return true;
    throw failure;
  }
};

/** The caller chooses by the error's code what the member sees. */
const toldByCaller = { justNormalize: true } as const;
/**
 * A login comes before there is a session, so it asks for no bearer, which getAPIConfig would
 * otherwise add by default.
 */
const loginCall = { requireAuth: false, ...toldByCaller } as const;

type LogoutFields = { redirect: number; remove_persistent_login: number; logout_reason: string };

export const authorization = {
  post: {
    /** Gives the new access token. */
    AccessToken: async (refresh_token = '') => {
      // The call goes without a bearer, since the refresh token in the body is what earns a new
      // one. An answer whose access_token is missing or empty is not accepted, so the caller never
      // gets an empty token as a success.
      const { access_token } = await dataOf<{ access_token: string }>(
        'ServicePostAccessToken',
        authorizationApi('AccessTokenPost', { refresh_token }),
        { requireAuth: false, accepts: (data) => data.access_token },
      );
      return access_token;
    },
    /** Ends the session of this bearer, who may have left the phone already. */
    Logout: (fields: Partial<LogoutFields> = {}, bearer = GetAuthorisationToken()) => {
      // The default bearer is read when Logout is called, not when the module loads. A caller that
      // has already cleared or replaced the token must pass the old one. The given fields are
      // spread over the defaults: { redirect: 1 } sends redirect 1, remove_persistent_login 0 and
      // an empty logout_reason. A field given explicitly as undefined replaces its default too.
      const send = authorizationApi('LogoutPost', {
        redirect: 0,
        remove_persistent_login: 0,
        logout_reason: '',
        ...fields,
      });
      // Authorization is written after the spread headers and so replaces the one already there.
      // In the other order the request would end the session of the current token, which may
      // belong to the next member. All other headers and options pass through unchanged.
      return successOf(
        'ServicePostLogout',
        ({ headers, ...options }) =>
          send({ ...options, headers: { ...headers, Authorization: `Bearer ${bearer}` } }),
        // By the time of the answer the member has gone.
        { isSilenced: true },
      );
    },
  },
};

export const emailApproval = {
  post: {
    EmailApproval: () =>
      successOf('ServicePostEmailApproval', operationsOf(EmailApprovalApi)('EmailApprovalPost')),
  },
};

export const emailSubscription = {
  get: {
    // Goes without the bearer, so the receiver's id and the auth_code are what the arguments tell
    // of the member. An id left out is sent as -1.
    EmailSubscription: (receiver_user_id = -1, auth_code = '', notification_type_string = '') =>
      dataOf(
        'ServiceGetEmailSubscription',
        emailSubscriptionApi(
          'EmailSubscriptionGet',
          receiver_user_id,
          auth_code,
          notification_type_string,
        ),
        { requireAuth: false, hasLoading: false },
      ),
  },
  put: {
    // The third argument here is is_subscribed, while in the get method above it is the
    // notification type, so the two argument lists can't be swapped. Left out, is_subscribed is 1:
    // a caller who wants to unsubscribe must pass 0.
    EmailSubscription: (
      receiver_user_id = -1,
      auth_code = '',
      is_subscribed = 1,
      notification_type_string = '',
    ) =>
      successOf(
        'ServicePutEmailSubscription',
        emailSubscriptionApi('EmailSubscriptionPut', {
          receiver_user_id,
          auth_code,
          is_subscribed,
          notification_type_string,
        }),
        { requireAuth: false, hasLoading: false },
      ),
  },
  post: {
    // The caller decides whether a failure is silenced; by default it is not.
    EmailComplaintUnsubscribe: (receiver_user_id = -1, auth_code = '', isSilenced = false) =>
      successOf(
        'ServicePostEmailComplaintUnsubscribe',
        emailSubscriptionApi('EmailComplaintUnsubscribePost', { receiver_user_id, auth_code }),
        { requireAuth: false, hasLoading: false, isSilenced },
      ),
  },
};

/** What most logins tell of the device and the way to the app, in the order of the call. */
type Device = [
  itunes_unique_vendor_identifier: string,
  android_id: string,
  device_token: string,
  source: string,
  ios_idfa: string,
  android_advertising_id: string,
  is_limit_ad_tracking_enabled: boolean,
  ios_device_check_token: string,
  gclid?: string,
  fbp?: string,
  fbc?: string,
];

/**
 * Names the positional device values for the request body. Most of them are strings, so two
 * neighbours in the wrong order still compile and end up under each other's names. The last three
 * may be left out and then become empty strings; the first eight are required.
 */
function deviceFields(
  ...[
    itunes_unique_vendor_identifier,
    android_id,
    device_token,
    source,
    ios_idfa,
    android_advertising_id,
    is_limit_ad_tracking_enabled,
    ios_device_check_token,
    gclid = '',
    fbp = '',
    fbc = '',
  ]: Device
) {
  return {
    itunes_unique_vendor_identifier,
    android_id,
    device_token,
    source,
    ios_idfa,
    android_advertising_id,
    is_limit_ad_tracking_enabled,
    ios_device_check_token,
    gclid,
    fbp,
    fbc,
  };
}

export const login = {
  post: {
    // The device values follow the credentials one by one, in the order of Device, and may number
    // eight to eleven.
    Login: (email: string, password: string, ...device: Device) =>
      dataOf<LoginAnswer>(
        'ServicePostLogin',
        loginApi('LoginPost', { email, password, ...deviceFields(...device) }),
        loginCall,
      ),
    // The token travels in the body as a credential; the call itself carries no bearer.
    LoginAccessToken: (access_token: string, ...device: Device) =>
      dataOf<LoginAnswer>(
        'ServicePostLoginAccessToken',
        loginApi('LoginAccessTokenPost', { access_token, ...deviceFields(...device) }),
        loginCall,
      ),
    // This login has a shorter list of its own: android_id, ios_idfa, android_advertising_id and
    // is_limit_ad_tracking_enabled are absent. A Device spread into it would shift the values,
    // with android_id landing in device_token.
    LoginNotificationAccessToken: (
      notification_access_token: string,
      itunes_unique_vendor_identifier: string,
      device_token: string,
      source: string,
      ios_device_check_token: string,
      gclid = '',
      fbp = '',
      fbc = '',
    ) =>
      dataOf<LoginAnswer>(
        'ServicePostLoginNotificationAccessToken',
        loginApi('LoginNotificationAccessTokenPost', {
          notification_access_token,
          itunes_unique_vendor_identifier,
          device_token,
          source,
          ios_device_check_token,
          gclid,
          fbp,
          fbc,
        }),
        loginCall,
      ),
    LoginFacebook: (facebook_user_id: string, facebook_access_token: string, ...device: Device) =>
      dataOf<LoginAnswer>(
        'ServicePostLoginFacebook',
        loginApi('LoginFacebookPost', {
          facebook_user_id,
          facebook_access_token,
          ...deviceFields(...device),
        }),
        loginCall,
      ),
    // Like Device but without the two Android fields, so device_token comes directly after the
    // vendor identifier. A change to Device does not reach this list; it has to be made here as
    // well.
    LoginApple: (
      apple_login_json: string,
      itunes_unique_vendor_identifier: string,
      device_token: string,
      source: string,
      ios_idfa: string,
      is_limit_ad_tracking_enabled: boolean,
      ios_device_check_token: string,
      gclid = '',
      fbp = '',
      fbc = '',
    ) =>
      dataOf<LoginAnswer>(
        'ServicePostLoginApple',
        loginApi('LoginApplePost', {
          apple_login_json,
          itunes_unique_vendor_identifier,
          device_token,
          source,
          ios_idfa,
          is_limit_ad_tracking_enabled,
          ios_device_check_token,
          gclid,
          fbp,
          fbc,
        }),
        loginCall,
      ),
  },
};

export const session = {
  get: {
    // Gives the inner session, not the whole answer. An answer without one is not accepted, so
    // callers need not check for a missing session but must expect a rejection.
    Session: async (isSilenced = false) => {
      const data = await dataOf<SessionAnswer>('ServiceGetSession', sessionApi('SessionGet'), {
        accepts: (data) => data.session,
        isSilenced,
      });
      return data.session;
    },
    // Unlike Session above, this gives the whole answer with the session still inside it, and
    // leaves the message to the caller.
    LoginSession: () =>
      dataOf<SessionAnswer>('ServiceGetLoginSession', sessionApi('LoginSessionGet'), {
        accepts: (data) => data.session,
        ...toldByCaller,
      }),
  },
  delete: { Session: () => successOf('ServiceDeleteSession', sessionApi('SessionDelete')) },
};

export const settings = {
  get: {
    MeSettings: () => dataOf<SettingsAnswer>('ServiceGetMeSettings', settingsApi('MeSettingsGet')),
    MeAccount: () => dataOf<AccountAnswer>('ServiceGetMeAccount', settingsApi('MeAccountGet')),
    MePlaySounds: () => dataOf('ServiceGetMePlaySound', settingsApi('MePlaySoundGet')),
  },
  put: {
    // The new name comes first in the arguments but second in the body: MeName('B', 'A') sends
    // old_name 'A' and new_name 'B'.
    MeName: (new_name = '', old_name = '') =>
      successOf('ServicePutMeName', settingsApi('MeNamePut', { old_name, new_name }), {
        contents: [old_name, new_name],
      }),
    MeEmail: (new_email = '') =>
      successOf('ServicePutMeEmail', settingsApi('MeEmailPut', { new_email }), {
        contents: [new_email],
      }),
    // The arguments run email, code, password, while the body names the password before the code.
    // The caller gets the whole envelope, not just a yes, and chooses the message itself.
    MePasswordForgotten: (email = '', auth_code = '', newpassword = '') =>
      envelopeOf<EmptyRecord>(
        'ServicePutPasswordForgotten',
        settingsApi('MePasswordForgottenPut', { email, newpassword, auth_code }),
        { ...toldByCaller, contents: [email, auth_code, newpassword] },
      ),
    MePassword: (old_password = '', new_value = '', password_confirm = '') =>
      successOf(
        'ServicePutMePassword',
        settingsApi('MePasswordPut', { old_password, new_value, password_confirm }),
        // Otherwise the old password would be wrong the second time.
        { contents: [old_password, new_value] },
      ),
    MeChangePhoneNumber: (phone_number = '') =>
      successOf(
        'ServicePutMeChangePhoneNumber',
        settingsApi('MeChangePhoneNumberPut', { phone_number }),
      ),
    PhoneVerify: (approval_code = '', approve_type = '') =>
      successOf(
        'ServicePutPhoneVerify',
        settingsApi('PhoneVerifyPut', { approval_code, approve_type }),
      ),
    MeProfilePrivacy: (new_value: number | string) =>
      successOf('ServicePutMeProfilePrivacy', settingsApi('MeProfilePrivacyPut', { new_value })),
  },
  post: {
    MeEmailPasswordsReset: (email = '') =>
      successOf(
        'ServicePostEmailPasswordsReset',
        settingsApi('MeEmailPasswordsResetPost', { email }),
        toldByCaller,
      ),
    PhoneSendConfirmation: (phone_number: string, country_code: string) =>
      successOf(
        'ServicePostPhoneSendConfirmation',
        settingsApi('PhoneSendConfirmationPost', { phone_number, country_code }),
      ),
  },
};

/**
 * Takes the type of the operation's first argument, its body, and removes undefined from it. The
 * fields thus follow the endpoint class and are not written out a second time here.
 */
type SignUpBody<Operation extends string> = NonNullable<
  OperationCall<InstanceType<typeof SignUpApi>, Operation>[0]
>;
/**
 * A field added to one of these bodies in the endpoint class is accepted from callers at once, but
 * it is sent only when the list given to pick names it too.
 */
export type RegisterServiceParameters = SignUpBody<'RegisterPost'>;
export type RegisterFacebookServiceParameters = SignUpBody<'RegisterFacebookPost'>;
export type RegisterAppleServiceParameters = SignUpBody<'RegisterApplePost'>;

/**
 * Kept apart from the other shared fields because their place differs: Register sends them first,
 * the Facebook and Apple sign-ups after the credentials.
 */
const deviceIds = ['device_token', 'itunes_unique_vendor_identifier', 'android_id'] as const;
/** The other fields that every sign-up sends, in their order on the wire. */
const origin = [
  'source',
  'referrer',
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'referrer_user_id',
  'appsflyer_id',
  'ios_idfa',
  'android_advertising_id',
  'is_limit_ad_tracking_enabled',
  'ios_device_check_token',
  'landing_page',
  'utm_term',
  'ad_group_id',
  'gelir_ortaklari_aff_id',
  'carrier',
  'is_emulator',
  'battery_percentage',
  'locales',
  'temperature_unit',
  'uses_metric_system',
  'currencies',
  'country',
  'screen_width',
  'looking_for_gender',
  'screen_height',
  'loggedin_before',
  'custom_ab_test_info',
  'gclid',
  'fbp',
  'fbc',
  'time_zone',
  'uses_auto_time_zone',
  'uses_auto_date_and_time',
  'calendar',
] as const;

/** The named fields alone: the records come from screens that may keep more in them. */
const pick = <Fields, Name extends keyof Fields>(fields: Fields, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, fields[name]])) as Pick<Fields, Name>;

/**
 * The empty needs asks for no particular part of the answer, so a sign-up can succeed without
 * data. Callers should be ready for that.
 */
const signUpCall = { needs: [], ...toldByCaller };

export const signUp = {
  post: {
    // The body is built in the order of the list, device ids first. Whatever else the record holds
    // is dropped. A listed field that the record lacks still becomes a key, with the value
    // undefined.
    Register: (fields: RegisterServiceParameters) =>
      dataOf<SignUpAnswer>(
        'ServicePostRegister',
        signUpApi(
          'RegisterPost',
          pick(fields, [...deviceIds, 'email', 'gender', 'password', 'name', ...origin]),
        ),
        { requireAuth: false, ...signUpCall },
      ),
    // Facebook's id and token take the place of the email, gender, password and name that Register
    // sends.
    RegisterFacebook: (fields: RegisterFacebookServiceParameters) =>
      dataOf<SignUpAnswer>(
        'ServicePostRegisterFacebook',
        signUpApi(
          'RegisterFacebookPost',
          pick(fields, ['facebook_user_id', 'facebook_access_token', ...deviceIds, ...origin]),
        ),
        signUpCall,
      ),
    RegisterApple: (fields: RegisterAppleServiceParameters) =>
      dataOf<SignUpAnswer>(
        'ServicePostRegisterApple',
        signUpApi(
          'RegisterApplePost',
          pick(fields, ['apple_signup_json', ...deviceIds, ...origin]),
        ),
        signUpCall,
      ),
  },
};

/** A list that is complete only with both of its parts. */
const wholeList = { needs: ['data', 'items'] } as const;

export const socialNetworks = {
  get: {
    SocialNetworkFacebookAlbums: (facebook_user_id?: string, access_token?: string) =>
      envelopeOf<EmptyRecord, FacebookAlbum>(
        'ServiceGetSocialNetworkFacebookAlbums',
        networksApi('SocialNetworkFacebookAlbumsGet', facebook_user_id, access_token),
        { ...wholeList, ...toldByCaller },
      ),
    SocialNetworkFacebookAlbumsPhotos: (facebook_album_id: string, access_token?: string) =>
      envelopeOf<EmptyRecord, FacebookPhoto>(
        'ServiceGetSocialNetworkFacebookAlbumsPhotos',
        networksApi('SocialNetworkFacebookAlbumsPhotosGet', facebook_album_id, access_token),
        { ...wholeList, ...toldByCaller },
      ),
    SocialNetworkInstagramPhotos: (next?: string) =>
      envelopeOf<InstagramPhotosAnswer, InstagramPhoto>(
        'ServiceGEtSocialNetworkInstagramPhotos',
        networksApi('MeSocialNetworkInstagramPhotosGet', next),
        { ...wholeList, ...toldByCaller },
      ),
    MeConnectsPhone: () => dataOf('ServiceGetMeConnectsPhone', networksApi('MeConnectsPhoneGet')),
    // Although it is a GET, the caller learns only whether it succeeded; no photos come back.
    MePhotosRefreshForInstagramConnectedUsers: () =>
      successOf(
        'ServiceGetMePhotosRefreshForInstagramConnectedUsers',
        networksApi('MePhotosRefreshForInstagramConnectedUsersGet'),
      ),
    // No part of the answer is required, so the result can be undefined and callers have to allow
    // for it.
    MeSpotifyArtists: () =>
      dataOf<Unread | undefined>('ServiceGetMeSpotifyArtists', networksApi('MeSpotifyArtistsGet'), {
        needs: [],
      }),
  },
  put: {
    // The flag travels as 1 or 0. Left out it is undefined and becomes 0, so calling with the
    // network alone hides the badge.
    MeSocialNetworkBadge: (social_network: string, isShown?: boolean) =>
      successOf(
        'ServicePutMeSocialNetworkBadge',
        networksApi('MeSocialNetworkBadgePut', { social_network, show_badge: isShown ? 1 : 0 }),
      ),
    MeRefreshSpotify: () =>
      successOf('ServicePutMeRefreshSpotify', networksApi('MeRefreshSpotifyPut')),
    // The ids go as one JSON string, not as a list: [12, 'ab'] becomes [12,"ab"] in text. Without
    // an argument the string is [], an empty selection, not a missing field.
    MeSpotifyArtists: (artistIds: readonly (string | number)[] = []) =>
      successOf(
        'ServicePutMeSpotifyArtists',
        networksApi('MeSpotifyArtistsPut', { selected_artist_id_json: JSON.stringify(artistIds) }),
      ),
  },
  post: {
    /** An expired authorisation (3169) is not told: the caller asks to connect again. */
    MeConnectsFacebook: (access_token: string) =>
      dataOf(
        'ServicePostMeConnectsFacebook',
        networksApi('MeConnectsFacebookPost', { access_token }),
        { silencedCode: 3169 },
      ),
    // Under OAuth a code is valid only together with the redirect address it was issued for, so
    // both must come from the same authorisation.
    MeConnectsInstagram: (code: string, redirect_uri: string) =>
      dataOf(
        'ServicePostMeConnectsInstagram',
        networksApi('MeConnectsInstagramPost', { code, redirect_uri }),
      ),
    // Here too the result can be undefined although the connection succeeded.
    MeConnectsSpotify: (access_token: string, refresh_token: string) =>
      dataOf<Unread | undefined>(
        'ServicePostMeConnectsSpotify',
        networksApi('MeConnectsSpotifyPost', { access_token, refresh_token }),
        { needs: [] },
      ),
  },
  delete: {
    // The operation takes the network's name in two arguments, and both must name the same one.
    MeConnectsSocialNetwork: (network: string) =>
      successOf(
        'ServiceDeleteMeConnectsSocialNetwork',
        networksApi('MeConnectsSocialNetworkDelete', network, network),
      ),
  },
};

export const updateEmailApprovalStatus = {
  put: {
    EmailApprovalHashIds: (hashids: string) =>
      successOf(
        'ServicePutEmailApprovalHashIds',
        operationsOf(UpdateEmailApprovalStatusApi)('EmailApprovalHashidsPut', hashids),
        { requireAuth: false, hasLoading: false },
      ),
  },
};

/** Named like the fields of the deletion screen, in the order of the request. */
type DeletionReasons =
  OperationCall<InstanceType<typeof UserApi>, 'MeDelete'> extends [unknown, ...infer Reasons]
    ? Reasons
    : never;

export const user = {
  get: {
    UserDeleteReasons: () =>
      itemsOf<DeleteReason>('ServiceGetUserDeleteReasons', userApi('UserDeleteReasonsGet')),
  },
  put: {
    // With null, the default, the request has no body at all. An empty object is still truthy and
    // is sent as empty profile_parameters.
    Me: (profile_parameters: Record<string, unknown> | null = null) =>
      envelopeOf<ProfileUpdateAnswer>(
        'ServicePutMe',
        userApi('MePut', profile_parameters ? { profile_parameters } : undefined),
        {
          needs: ['data'],
          // No next question is a valid answer, since the questions may be over. A question
          // without a field_name could not be tied to a field, so { next_question: { field_name:
          // '' } } is not accepted.
          accepts: ({ next_question }) => !next_question || next_question.field_name,
        },
      ),
    MeHide: (password: string, reason: string) =>
      successOf('ServicePutMeHide', userApi('MeHidePut', { password, reason })),
  },
  delete: {
    // Reasons are matched by position and may be cut short at any point. With two given, they fill
    // places 0 and 1 of an array of length 13, and the spread turns the other eleven holes into
    // undefined. The config, added last, then stays the fifteenth argument of the operation.
    // Without the padding it would slip into the place of the third reason. If DeletionReasons
    // grows, the 13 must grow with it.
    Me: (password: string, ...reasons: Partial<DeletionReasons>) =>
      successOf(
        'ServiceDeleteMe',
        // The options come after all thirteen, also when fewer were given.
        userApi(
          'MeDelete',
          password,
          ...(Object.assign(new Array(13), reasons) as DeletionReasons),
        ),
        // Whoever is gone already would be refused the second time.
        { contents: [password, reasons], wasDone: isForgotten },
      ),
  },
};
