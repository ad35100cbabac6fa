import { isIOS } from '@/platform/platform';
import { store } from '@/store/store';

/** What every login and sign-up tells of the phone, under the names of the request. */
export function deviceLoginFields() {
  const { deviceInfo, pushDeviceToken, advertisingID, isLimitAdTrackingEnabled } =
    store.getState().persisted;
  const onIOS = (value: string) => (isIOS() ? value : '');
  const onAndroid = (value: string) => (isIOS() ? '' : value);
  return {
    itunes_unique_vendor_identifier: onIOS(deviceInfo.getUniqueId),
    android_id: onAndroid(deviceInfo.getUniqueId),
    device_token: pushDeviceToken,
    ios_idfa: onIOS(advertisingID),
    android_advertising_id: onAndroid(advertisingID),
    is_limit_ad_tracking_enabled: isLimitAdTrackingEnabled,
    ios_device_check_token: onIOS(deviceInfo.getDeviceToken ?? ''),
  };
}

/** The same fields as the login calls take them, one after another. */
export function deviceLoginArguments(source: string) {
  const device = deviceLoginFields();
  return [
    device.itunes_unique_vendor_identifier,
    device.android_id,
    device.device_token,
    source,
    device.ios_idfa,
    device.android_advertising_id,
    device.is_limit_ad_tracking_enabled,
    device.ios_device_check_token,
  ] as const;
}
