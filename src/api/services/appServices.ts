/*
 * Makes the calls that concern the app rather than the member's account: releases, agreements,
 * health, popups, devices and a large share of logging. As in the account services, an operation
 * bound to its arguments goes to a helper that sends it and gives back data, items, the envelope
 * or just success. Many calls take the shared quiet options, because they run beside what the
 * member is doing. No method waits for another, so any needed order is up to the caller.
 */
import {
  AgreementApi,
  AppApi,
  CheckDevStatusApi,
  DevelopmentApi,
  DeviceApi,
  GetAvailableLanguagesCoreApi,
  InviteLinkApi,
  LogApi,
  PopupApi,
  RegPhotoPagePixelsApi,
  ReportsErrorsApi,
  ScreenApi,
} from '../endpoints/appEndpoints';
import type {
  AppReleaseItem,
  AppReleasesAnswer,
  DevStatusAnswer,
  PostLoginAnswer,
  ShowPopupAnswer,
} from '../records';
import {
  dataAndItemsOf,
  dataOf,
  envelopeOf,
  itemsOf,
  operationsOf,
  quiet,
  successOf,
} from './serviceCall';

/**
 * Classes with several operations in use are bound once here. The four with a single one are bound
 * inside their method.
 */
const agreementApi = operationsOf(AgreementApi);
const appApi = operationsOf(AppApi);
const developmentApi = operationsOf(DevelopmentApi);
const deviceApi = operationsOf(DeviceApi);
const inviteLinkApi = operationsOf(InviteLinkApi);
const logApi = operationsOf(LogApi);
const popupApi = operationsOf(PopupApi);
const screenApi = operationsOf(ScreenApi);

export const agreement = {
  get: {
    AgreementsUser: () => dataOf('ServiceGetAgreementsUser', agreementApi('AgreementsUserGet')),
    AgreementsPrivacy: () =>
      dataOf('ServiceGetAgreementsPrivacy', agreementApi('AgreementsPrivacyGet')),
  },
};

export const app = {
  get: {
    // Gives only the list of releases, and needs no session.
    AppReleasesWithType: (type: string) =>
      itemsOf<AppReleaseItem>('ServiceGetAppReleasesWithType', appApi('AppReleasesTypeGet', type), {
        requireAuth: false,
      }),
    // Gives the data and the items together, where the method above gives items alone. It works
    // without a session; when no member is known, the id is sent as -1.
    AppReleases: (last_known_user_id: number | string = -1) =>
      dataAndItemsOf<AppReleasesAnswer, AppReleaseItem>(
        'ServiceGetAppReleases',
        appApi('AppReleasesGet', last_known_user_id),
        { requireAuth: false, isSilenced: true },
      ),
  },
  put: {
    MeItunesUniqueVendorIdentifier: (itunes_unique_vendor_identifier: string) =>
      successOf(
        'ServicePutMeItunesUniqueVendorIdentifier',
        appApi('MeItunesUniqueVendorIdentifierPut', { itunes_unique_vendor_identifier }),
      ),
  },
  post: {
    RateUsDecision: (decision_text: string) =>
      successOf('ServiceRateUsDecision', appApi('RateUsDecisionPost', { decision_text })),
    RateUsNegativeFeedback: (negative_rate_us_feedback_text = '') =>
      successOf(
        'ServiceRateUsNegativeFeedback',
        appApi('RateUsNegativeFeedbackPost', { negative_rate_us_feedback_text }),
        { contents: [negative_rate_us_feedback_text] },
      ),
  },
};

export const CheckDevStatus = {
  get: {
    /** Resolves for developers only. */
    CheckDevStatus: async () => {
      // Only a real true is accepted; 1 or 'true' would not do. For anyone else the promise
      // rejects and never resolves to false, so a caller has to catch the failure instead of
      // testing the result.
      await dataOf<DevStatusAnswer>(
        'ServiceGetCheckDevStatus',
        operationsOf(CheckDevStatusApi)('CheckDevStatusGet'),
        { ...quiet, accepts: (data) => data.is_this_user_authorized === true },
      );
      return true as const;
    },
  },
};

export const development = {
  get: {
    // Sends nothing and returns undefined at once, not a promise. The argument is accepted and
    // ignored.
    UUID: (_unused?: unknown): void => console.log('DEPRECATED: ServiceGetUUID'),
    // Asks without the bearer, so it can be used before a login, while HealthPod below keeps the
    // default.
    HealthReadiness: () =>
      envelopeOf('ServiceGetHealthReadiness', developmentApi('HealthReadinessGet'), {
        requireAuth: false,
        ...quiet,
      }),
    HealthPod: () => envelopeOf('ServiceGetHealthPod', developmentApi('HealthPodGet'), quiet),
  },
  post: {
    LogTest: (error_log = '', error_type = '') =>
      successOf(
        'ServicePostLogTest',
        developmentApi('LogTestPost', { error_log, error_type }),
        quiet,
      ),
  },
};

export const device = {
  post: {
    MeDevices: (device_user_id = '') =>
      successOf('ServicePostMeDevices', deviceApi('MeDevicesPost', { device_user_id }), quiet),
    // Not quiet, unlike MeDevices above.
    PhoneSendAppUrl: (phone_number = '') =>
      successOf('ServicePostPhoneSendAppUrl', deviceApi('PhoneSendAppUrlPost', { phone_number })),
  },
};

export const getAvailableLanguagesCore = {
  get: {
    List: () =>
      itemsOf('ServiceGetList', operationsOf(GetAvailableLanguagesCoreApi)('ListGet'), quiet),
  },
};

export const InviteLink = {
  get: {
    InviteLink: () => dataOf('ServiceGetInviteLink', inviteLinkApi('InviteLinkGet')),
    // Despite the name, no friends come back: the caller learns only whether the call succeeded.
    Friends: (label?: string) => successOf('ServiceGetFriends', inviteLinkApi('FriendsGet', label)),
  },
};

type References = Partial<
  Record<
    | 'gclid'
    | 'itunes_unique_vendor_identifier'
    | 'full_url'
    | 'unique_cookie_id'
    | 'google_play_referrer',
    string | null
  >
>;

export const log = {
  get: {
    // Passes the token as an argument of the GET, while the POST of the same name below sends it
    // in the body. Both give the whole envelope.
    PostLogin: (ios_device_check_token?: string) =>
      envelopeOf<PostLoginAnswer>(
        'ServiceGetPostLogin',
        logApi('MePostLoginGet', ios_device_check_token),
        quiet,
      ),
  },
  post: {
    PostLogin: (ios_device_check_token?: string) =>
      envelopeOf<PostLoginAnswer>(
        'ServicePostPostLogin',
        logApi('MePostLoginPost', { ios_device_check_token }),
        quiet,
      ),
    LogsTrackCodes: (track_code: string) =>
      successOf('ServicePostLogsTrackCodes', logApi('LogsTrackCodesPost', { track_code }), quiet),
    LogsPopups: (popup_name: string) =>
      successOf('ServicePostLogsPopups', logApi('LogsPopupsPost', { popup_name }), quiet),
    // An install can be logged before anyone has logged in, so no bearer is asked for. Values left
    // out are sent as null.
    LogsPostInstallAndroid: (
      android_id: string | null = null,
      google_play_install_referrer: string | null = null,
    ) =>
      successOf(
        'ServiceLogsPostInstallAndroid',
        logApi('LogsPostInstallAndroidPost', { android_id, google_play_install_referrer }),
        { requireAuth: false, ...quiet },
      ),
    LogsPostInstallIOS: (itunes_unique_vendor_identifier: string | null = null) =>
      successOf(
        'ServiceLogsPostInstallIOS',
        logApi('LogsPostInstallIosPost', { itunes_unique_vendor_identifier }),
        { requireAuth: false, ...quiet },
      ),
    // Every one of the five keys is in the body, even when the caller knows only one: { gclid: 'x'
    // } sends that and four nulls. JSON keeps null but drops undefined, so without these defaults
    // the unknown keys would vanish. The empty object as default allows a call without arguments,
    // where destructuring undefined would throw.
    ReferencesIOS: ({
      gclid = null,
      itunes_unique_vendor_identifier = null,
      full_url = null,
      unique_cookie_id = null,
      google_play_referrer = null,
    }: References = {}) =>
      successOf(
        'ServicePostReferencesIOS',
        logApi('ReferencesIosPost', {
          gclid,
          itunes_unique_vendor_identifier,
          full_url,
          unique_cookie_id,
          google_play_referrer,
        }),
        { isSilenced: true },
      ),
    FraudWarningLog: () =>
      successOf('ServicePostFraudWarningLog', logApi('LogsFraudWarningLogPost'), quiet),
    TrackViewedExperiment: (experiment_id: string, variation_id: string) =>
      successOf(
        'GENERIC_ERROR',
        logApi('LogsTrackViewedExperimentPost', { experiment_id, variation_id }),
        quiet,
      ),
  },
  put: {
    // There is no body; that the call was made is the whole message. The same holds for the other
    // two pixel calls in this group.
    LogsPixelForFirstPictureUploadedShown: () =>
      successOf(
        'ServicePutLogsPixelForFirstPictureUploadedShown',
        logApi('LogsPixelForFirstPictureUploadedShownPut'),
        quiet,
      ),
    LogsPixelForTwoDistinctLoginShown: () =>
      successOf(
        'ServicePutLogsPixelForTwoDistinctLoginShown',
        logApi('LogsPixelForTwoDistinctLoginShownPut'),
        quiet,
      ),
    // The id is optional and passed on as it is, undefined included.
    LogsPopupsRateUs: (popup_id?: number | string) =>
      successOf('ServicePutLogsPopupsRateUs', logApi('LogsPopupsRateUsPut', popup_id), quiet),
    LogsPixelForRegistrationCompleteShown: () =>
      successOf(
        'ServicePutLogsPixelForRegistrationCompleteShown',
        logApi('LogsPixelForRegistrationCompleteShownPut'),
        quiet,
      ),
  },
};

export const popup = {
  get: {
    // Quiet and with the whole envelope, whereas the two popup calls below give only the data and
    // use the default options.
    MeShowPopup: () =>
      envelopeOf<ShowPopupAnswer>('ServiceGetMeShowPopup', popupApi('MeShowPopupGet'), quiet),
    PopupsAppPromote: () => dataOf('ServiceGetPopupsAppPromote', popupApi('PopupsAppPromoteGet')),
    PopupsEmailApproval: () =>
      dataOf('ServiceGetPopupsEmailApproval', popupApi('PopupsEmailApprovalGet')),
  },
};

export const regPhotoPagePixels = {
  get: {
    RegPhotoPagePixels: () =>
      dataOf(
        'ServiceGetRegPhotoPagePixels',
        operationsOf(RegPhotoPagePixelsApi)('RegPhotoPagePixelsGet'),
        quiet,
      ),
  },
};

export const reportsErrors = {
  post: {
    // Both fields stay in the body as null when the caller has nothing to put there.
    ReportsErrors: (error_text: string | null = null, error_type: string | null = null) =>
      successOf(
        'ServicePostReportsErrors',
        operationsOf(ReportsErrorsApi)('ReportsErrorsPost', { error_text, error_type }),
        quiet,
      ),
  },
};

export const screen = {
  put: {
    // Visible and hidden are two separate requests without a body, and nothing here makes one wait
    // for the other. A caller that switches quickly has to see to their order itself.
    MeScreenVisible: () =>
      successOf('ServicePutMeScreenVisible', screenApi('MeScreenVisiblePut'), quiet),
    MeScreenHidden: () =>
      successOf('ServicePutMeScreenHidden', screenApi('MeScreenHiddenPut'), quiet),
  },
};
