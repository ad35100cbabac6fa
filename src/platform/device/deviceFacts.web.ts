import { isIOS, osVersion } from '../platform';
import { askOutside } from '../services/recorder';
import type * as phone from './deviceFacts';
import { GetRandomUUID } from './random';
import { whenIdle } from './whenIdle.web';

const idKey = 'deviceId';

/** A browser has no id of its own: one is made at the first start and kept. */
function deviceId(): string {
  const id = localStorage.getItem(idKey) ?? GetRandomUUID();
  localStorage.setItem(idKey, id);
  return id;
}

export const readDeviceFacts: typeof phone.readDeviceFacts = async () =>
  askOutside('device.facts', [], {
    getSystemVersion: osVersion(),
    getUniqueId: deviceId(),
    getManufacturer: isIOS() ? 'Apple' : 'Google',
    getBatteryLevel: 1,
    hasNotch: false,
    getVersion: '1.0.0',
    getDeviceId: 'browser',
    getReadableVersion: '1.0.0.1',
    getBuildNumber: '1',
    getDeviceManufacturer: isIOS() ? 'Apple' : 'Google',
    getDeviceModel: 'Browser',
    getDeviceBrand: isIOS() ? 'Apple' : 'Google',
    getCarrier: '',
    getIsEmulator: false,
  });

export const readInstallReferrer: typeof phone.readInstallReferrer = async () => '';

/** The first formatter of a page is slow to make, so it waits until nothing else is going on. */
export const readLocaleFacts: typeof phone.readLocaleFacts = async () => {
  await whenIdle();
  const { timeZone, calendar } = new Intl.DateTimeFormat().resolvedOptions();
  return {
    country: new Intl.Locale(navigator.language).region ?? '',
    locales: JSON.stringify(navigator.languages),
    currencies: '[]',
    timeZone,
    usesAutoTimeZone: true,
    usesAutoDateAndTime: true,
    calendar,
  };
};
