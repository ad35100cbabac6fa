/*
 * Declares the operations that concern the app more than a person's account: agreements, releases,
 * health checks, devices, invitations, logging, popups and screen state. Each table goes through
 * endpointLayers and comes back as a builder, a preparing layer, a factory and a class, named
 * after the first argument. Choosing between open and the plain verbs decides whether the
 * configured key goes along.
 */
import { endpointLayers } from './endpointLayers';
import { get, json, open, post, put } from './endpointTable';

export const { AgreementApiParamCreator, AgreementApiFp, AgreementApiFactory, AgreementApi } =
  endpointLayers('Agreement', {
    apiUserV102AgreementsPrivacyGet: get('agreements/privacy'),
    apiUserV102AgreementsUserGet: get('agreements/user'),
  });

/**
 * The two release calls differ in where their value goes: last_known_user_id is optional and
 * belongs to the query, while type is part of the path and cannot be missing. Both are open,
 * whereas rating and the vendor identifier need the key.
 */
export const { AppApiParamCreator, AppApiFp, AppApiFactory, AppApi } = endpointLayers('App', {
  apiUserV102AppReleasesGet: open.get('app_releases', 'last_known_user_id?'),
  apiUserV102AppReleasesTypeGet: open.get('app_releases/{type}'),
  apiUserV102MeItunesUniqueVendorIdentifierPut: put(
    'me/itunes_unique_vendor_identifier',
    json<{ itunes_unique_vendor_identifier: string }>(),
  ),
  apiUserV102RateUsDecisionPost: post('rate_us_decision', json<{ decision_text: string }>()),
  apiUserV102RateUsNegativeFeedbackPost: post(
    'rate_us_negative_feedback',
    json<{ negative_rate_us_feedback_text: string }>(),
  ),
});

export const {
  CheckDevStatusApiParamCreator,
  CheckDevStatusApiFp,
  CheckDevStatusApiFactory,
  CheckDevStatusApi,
} = endpointLayers('CheckDevStatus', {
  apiUserV102CheckDevStatusGet: get('check_dev_status'),
});

/**
 * The health and statistic calls are open, so they work for a caller without a login. Writing a
 * test log entry is the exception and sends the key.
 */
export const {
  DevelopmentApiParamCreator,
  DevelopmentApiFp,
  DevelopmentApiFactory,
  DevelopmentApi,
} = endpointLayers('Development', {
  apiUserV102HealthLivenessGet: open.get('health/liveness'),
  apiUserV102HealthPodGet: open.get('health/pod'),
  apiUserV102HealthReadinessGet: open.get('health/readiness'),
  apiUserV102HealthSessionDumpGet: open.get('health/session_dump'),
  apiUserV102LogTestPost: post('log_test', json<{ error_log: string; error_type: string }>()),
  apiUserV102SessionStatisticGet: open.get('session_statistic'),
});

export const { DeviceApiParamCreator, DeviceApiFp, DeviceApiFactory, DeviceApi } = endpointLayers(
  'Device',
  {
    apiUserV102MeDevicesPost: post('me/devices', json<{ device_user_id: string }>()),
    apiUserV102PhoneSendAppUrlPost: post('phone/send_app_url', json<{ phone_number: string }>()),
  },
);

/**
 * The address is just "list" below the common prefix; what it lists shows in the class name alone.
 */
export const {
  GetAvailableLanguagesCoreApiParamCreator,
  GetAvailableLanguagesCoreApiFp,
  GetAvailableLanguagesCoreApiFactory,
  GetAvailableLanguagesCoreApi,
} = endpointLayers('GetAvailableLanguagesCore', {
  apiUserV102ListGet: open.get('list'),
});

/**
 * Reading friends works without a key, but getting an invite link needs one.
 */
export const { InviteLinkApiParamCreator, InviteLinkApiFp, InviteLinkApiFactory, InviteLinkApi } =
  endpointLayers('InviteLink', {
    apiUserV102FriendsGet: open.get('friends', 'label?'),
    apiUserV102InviteLinkGet: get('invite/link'),
  });

export const {
  LandingPageVisitApiParamCreator,
  LandingPageVisitApiFp,
  LandingPageVisitApiFactory,
  LandingPageVisitApi,
} = endpointLayers('LandingPageVisit', {
  apiUserV102LandingPageVisitPost: open.post('landing_page_visit', json()),
});

/**
 * Open and secured operations are mixed here. The two post_install calls are open, so they can run
 * before anyone has logged in, and they accept null for an identifier the device lacks.
 * popups/rate_us is a PUT without a body, its popup_id being an optional argument. me/post_login
 * exists twice: the GET takes the token as an optional argument, the POST as a body member.
 */
export const { LogApiParamCreator, LogApiFp, LogApiFactory, LogApi } = endpointLayers('Log', {
  apiUserV102LogsFraudWarningLogPost: post('logs/fraud_warning_log'),
  apiUserV102LogsPixelForFirstPictureUploadedShownPut: put(
    'logs/pixel_for_first_picture_uploaded_shown',
  ),
  apiUserV102LogsPixelForRegistrationCompleteShownPut: put(
    'logs/pixel_for_registration_complete_shown',
  ),
  apiUserV102LogsPixelForTwoDistinctLoginShownPut: put('logs/pixel_for_two_distinct_login_shown'),
  apiUserV102LogsPopupsPost: post('logs/popups', json<{ popup_name: string }>()),
  apiUserV102LogsPopupsRateUsPut: put('logs/popups/rate_us', 'popup_id?'),
  apiUserV102LogsPostInstallAndroidPost: open.post(
    'logs/post_install_android',
    json<{ android_id: string | null; google_play_install_referrer: string | null }>(),
  ),
  apiUserV102LogsPostInstallIosPost: open.post(
    'logs/post_install_ios',
    json<{ itunes_unique_vendor_identifier: string | null }>(),
  ),
  apiUserV102LogsTrackCodesPost: post('logs/track_codes', json<{ track_code: string }>()),
  apiUserV102LogsTrackViewedExperimentPost: post(
    'logs/track_viewed_experiment',
    json<{ experiment_id: string; variation_id: string }>(),
  ),
  apiUserV102MePostLoginGet: get('me/post_login', 'ios_device_check_token?'),
  apiUserV102MePostLoginPost: post('me/post_login', json<{ ios_device_check_token: string }>()),
  apiUserV102ReferencesIosPost: post(
    'references/ios',
    json<{
      /**
       * Null and undefined differ for these members. With gclid "g", full_url "", a null cookie id
       * and an undefined vendor identifier, the body keeps the empty text and the null but drops
       * the vendor identifier. All five must still be written in the call.
       */
      gclid: string | null;
      itunes_unique_vendor_identifier: string | null;
      full_url: string | null;
      unique_cookie_id: string | null;
      google_play_referrer: string | null;
    }>(),
  ),
});

/**
 * Three plain reads without arguments; the popup is chosen by calling a different operation, not
 * by passing a value.
 */
export const { PopupApiParamCreator, PopupApiFp, PopupApiFactory, PopupApi } = endpointLayers(
  'Popup',
  {
    apiUserV102MeShowPopupGet: get('me/show_popup'),
    apiUserV102PopupsAppPromoteGet: get('popups/app_promote'),
    apiUserV102PopupsEmailApprovalGet: get('popups/email_approval'),
  },
);

export const {
  RegPhotoPagePixelsApiParamCreator,
  RegPhotoPagePixelsApiFp,
  RegPhotoPagePixelsApiFactory,
  RegPhotoPagePixelsApi,
} = endpointLayers('RegPhotoPagePixels', {
  apiUserV102RegPhotoPagePixelsGet: get('reg_photo_page_pixels'),
});

/**
 * Open, so an error can be reported before login too. Both members accept null but may not be
 * forgotten.
 */
export const {
  ReportsErrorsApiParamCreator,
  ReportsErrorsApiFp,
  ReportsErrorsApiFactory,
  ReportsErrorsApi,
} = endpointLayers('ReportsErrors', {
  apiUserV102ReportsErrorsPost: open.post(
    'reports/errors',
    json<{ error_text: string | null; error_type: string | null }>(),
  ),
});

/**
 * The state lies in the address and not in a body: hidden and visible are two operations, and
 * neither takes a value.
 */
export const { ScreenApiParamCreator, ScreenApiFp, ScreenApiFactory, ScreenApi } = endpointLayers(
  'Screen',
  {
    apiUserV102MeScreenHiddenPut: put('me/screen_hidden'),
    apiUserV102MeScreenVisiblePut: put('me/screen_visible'),
  },
);
