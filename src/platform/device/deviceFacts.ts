/*
 * Gathers what the system tells of the phone, the app's build, the install source and the regional
 * settings into plain records. Values that the system may leave out become empty strings, and
 * lists leave as JSON text. The browser's functions of the same names take their types from here,
 * so a field added to a record is needed there as well.
 */
import * as Application from 'expo-application';
import * as Battery from 'expo-battery';
import * as Cellular from 'expo-cellular';
import * as Device from 'expo-device';
import * as Localization from 'expo-localization';
import { isAndroid, osVersion } from '../platform';

/** Heights of the status bar from which a phone has a notch or a camera cut-out. */
const notchInset = 24;

/**
 * A carrier that can't be read becomes an empty text, while a failing id or battery lookup rejects
 * the whole record. An emulator isn't asked for its battery: it gets -1.
 */
export async function readDeviceFacts(topInset: number) {
  const version = Application.nativeApplicationVersion ?? '';
  const build = Application.nativeBuildVersion ?? '';
  return {
    getSystemVersion: Device.osVersion ?? osVersion(),
    getUniqueId: isAndroid()
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? ''),
    getManufacturer: Device.manufacturer ?? '',
    getBatteryLevel: Device.isDevice ? await Battery.getBatteryLevelAsync() : -1,
    hasNotch: topInset > notchInset,
    getVersion: version,
    getDeviceId: (Device.modelId as string | null) ?? Device.designName ?? '',
    getReadableVersion: `${version}.${build}`,
    getBuildNumber: build,
    getDeviceManufacturer: Device.manufacturer ?? '',
    getDeviceModel: Device.modelName ?? '',
    getDeviceBrand: Device.brand ?? '',
    getCarrier: (await Cellular.getCarrierNameAsync().catch(() => null)) ?? '',
    getIsEmulator: !Device.isDevice,
  };
}

/** Where the install came from, in the shop's words. */
export const readInstallReferrer = async (): Promise<string> =>
  isAndroid() ? Application.getInstallReferrerAsync().catch(() => '') : '';

/**
 * The first locale is the one the user prefers, so it alone decides the country.
 */
export async function readLocaleFacts() {
  const locales = Localization.getLocales();
  const [calendar] = Localization.getCalendars();
  // Locales with TRY, none and TRY leave TRY and an empty text here; the empty one is dropped
  // below.
  const currencies = [...new Set(locales.map(({ currencyCode }) => currencyCode ?? ''))];
  return {
    country: locales[0].regionCode ?? '',
    locales: JSON.stringify(locales),
    currencies: JSON.stringify(currencies.filter((currency) => currency !== '')),
    timeZone: calendar.timeZone ?? '',
    usesAutoTimeZone: true,
    usesAutoDateAndTime: true,
    calendar: calendar.calendar ?? '',
  };
}
