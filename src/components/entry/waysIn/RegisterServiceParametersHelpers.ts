/*
 * Builds the parameters for signing up by email, Facebook or Apple. Each generator sets the fields
 * of its own way and spreads in the same two parts, the device's ids and the member's origin.
 * These read the store, the device fields and the window anew on each call, so a request carries
 * what is known at that moment.
 */
import type {
  RegisterAppleServiceParameters,
  RegisterFacebookServiceParameters,
  RegisterServiceParameters,
} from '@/api/services/accountServices';
import { deviceLoginFields } from '@/member/requestDeviceFields';
import { windowSize } from '@/platform/screen/windowSize';
import { store } from '@/store/store';

/** What a screen knows of a new member; the device's part is added here. */
type SignUpDetails = Partial<
  RegisterServiceParameters & RegisterFacebookServiceParameters & RegisterAppleServiceParameters
>;

/** "Given" means truthy: an empty text or a 0 takes the default as well. */
const textOr = (given: string | undefined, fallback = '') => given || fallback;

/**
 * Picks out three of the login fields by name, so that spreading the result brings no others into
 * the request.
 */
function deviceIds() {
  const { device_token, itunes_unique_vendor_identifier, android_id } = deviceLoginFields();
  return { device_token, itunes_unique_vendor_identifier, android_id };
}

/** Where the member comes from and what device they hold, in the order in which it is sent. */
function origin(details: SignUpDetails) {
  // A plain read of the current state, not a subscription, so this also works outside a component.
  const { deviceInfo, localizeInfo, loggedInBefore } = store.getState().persisted;
  const device = deviceLoginFields();
  const { width, height } = windowSize();
  // Some values are reshaped: a width of 411.4 is sent as 411, a battery level of 0.5 as '0.5', a
  // referrer id of 0 as -1. `looking_for_gender` follows from the gender (1 gives 0, everything
  // else 1), so a value given for it is ignored, as is one for `uses_metric_system`.
  return {
    source: textOr(details.source, 'unknown'),
    referrer: textOr(details.referrer),
    utm_source: textOr(details.utm_source),
    utm_medium: textOr(details.utm_medium),
    utm_campaign: textOr(details.utm_campaign),
    referrer_user_id: details.referrer_user_id || -1,
    appsflyer_id: '',
    ios_idfa: device.ios_idfa,
    android_advertising_id: device.android_advertising_id,
    is_limit_ad_tracking_enabled: device.is_limit_ad_tracking_enabled,
    ios_device_check_token: device.ios_device_check_token,
    landing_page: textOr(details.landing_page),
    utm_term: textOr(details.utm_term),
    ad_group_id: textOr(details.ad_group_id),
    gelir_ortaklari_aff_id: textOr(details.gelir_ortaklari_aff_id),
    carrier: deviceInfo.getCarrier,
    is_emulator: deviceInfo.getIsEmulator,
    battery_percentage: String(deviceInfo.getBatteryLevel),
    locales: localizeInfo.locales,
    temperature_unit: textOr(details.temperature_unit),
    uses_metric_system: true,
    currencies: localizeInfo.currencies,
    country: localizeInfo.country,
    screen_width: Math.floor(width),
    looking_for_gender: details.gender === 1 ? 0 : 1,
    screen_height: Math.floor(height),
    loggedin_before: String(loggedInBefore),
    custom_ab_test_info: textOr(details.custom_ab_test_info),
    gclid: textOr(details.gclid),
    fbp: textOr(details.fbp),
    fbc: textOr(details.fbc),
    time_zone: localizeInfo.timeZone,
    uses_auto_time_zone: localizeInfo.usesAutoTimeZone,
    uses_auto_date_and_time: localizeInfo.usesAutoDateAndTime,
    calendar: localizeInfo.calendar,
  };
}

/**
 * The casts only satisfy the type; an undefined email or gender passes through unchanged. Spreads
 * keep the order of keys, so moving a line here also moves its fields in the request.
 */
export const GenerateRegisterServiceParameters = (
  details: SignUpDetails,
): RegisterServiceParameters => ({
  ...deviceIds(),
  // These two have no default: left out, they are missing from the request too.
  email: details.email as string,
  gender: details.gender as number,
  password: textOr(details.password),
  name: textOr(details.name),
  ...origin(details),
});

/**
 * The gender itself is not among these fields; it has an effect only through `looking_for_gender`.
 */
export const GenerateRegisterFacebookServiceParameters = (
  details: SignUpDetails,
): RegisterFacebookServiceParameters => ({
  facebook_user_id: textOr(details.facebook_user_id),
  facebook_access_token: textOr(details.facebook_access_token),
  ...deviceIds(),
  ...origin(details),
});

/**
 * Expects the credential already serialized by the caller; as with Facebook, the gender shows only
 * in `looking_for_gender`.
 */
export const GenerateRegisterAppleServiceParameters = (
  details: SignUpDetails,
): RegisterAppleServiceParameters => ({
  apple_signup_json: textOr(details.apple_signup_json),
  ...deviceIds(),
  ...origin(details),
});
