import { adjustConfig } from '@/analytics/AnalyticsSenders';
import { AnalyticsInstance } from '@/analytics/firstEvents';
import { QuillhavenAPIInstance } from '@/api/QuillhavenAPISetup';
import { advertising } from '@/platform/advertising';
import { attribution } from '@/platform/attribution';
import { notifyBugsnagAboutError } from '@/platform/crashReports';
import { readDeviceFacts, readLocaleFacts } from '@/platform/deviceFacts';
import { sessionReplay } from '@/platform/sessionReplay';
import type { DeviceInfo, LocalizeInfo } from '@/store/persistedRecords';
import { whenRestored } from '@/store/persistence';
import { store } from '@/store/store';
import { isEnoughTimePassed } from '@/store/time';
import { followLinks } from './launchLink';

const longestStep = 5000;

/** A step that fails or has no answer in time holds up nobody. */
async function inTime(step: () => Promise<unknown>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise((resolve) => {
    timer = setTimeout(resolve, longestStep);
  });
  try {
    await Promise.race([step(), tooLate]);
  } catch (error) {
    notifyBugsnagAboutError(error, 'startUpStep', { step: step.name });
  } finally {
    clearTimeout(timer);
  }
}

const changeAdvertising = (id: string, isLimited: boolean) =>
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [
      { key: 'advertisingID', value: id },
      { key: 'isLimitAdTrackingEnabled', value: isLimited },
    ],
  });

/** Asks the member about tracking where the system wants that; the only step that waits for them. */
export async function GetAndSetAdvertisingID(): Promise<void> {
  const { id, isLimited } = await advertising.askAndRead();
  changeAdvertising(id, isLimited);
}
const StartATT = () => GetAndSetAdvertisingID().catch(() => {});

export async function SetAdvertisingIdByTrackingStatus(): Promise<void> {
  const status = await advertising.status().catch(() => 'unavailable' as const);
  if (status === 'denied') {
    changeAdvertising('', true);
    return;
  }
  const info = await advertising.read().catch(() => ({ id: '', isLimited: false }));
  changeAdvertising(info.id, info.isLimited);
}

const StartClarity = () => sessionReplay.start();

export async function GetDeviceInfoObject(): Promise<void> {
  let deviceInfo: DeviceInfo;
  try {
    deviceInfo = await readDeviceFacts(store.getState().temporaryAppState.safeAreaInsets.top);
  } catch (error) {
    notifyBugsnagAboutError(error, 'ErrorWhenGetDeviceInfoData', {});
    return;
  }
  QuillhavenAPIInstance.changeConfigProject('version', deviceInfo.getVersion);
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [{ key: 'deviceInfo', value: deviceInfo }],
  });
}

export async function GetLocalizeObject(): Promise<void> {
  let localizeInfo: LocalizeInfo;
  try {
    localizeInfo = await readLocaleFacts();
  } catch (error) {
    notifyBugsnagAboutError(error, 'ErrorWhenGetLocalizeData', {});
    return;
  }
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [{ key: 'localizeInfo', value: localizeInfo }],
  });
}

/** Without its store the analytics knows no first events; the app works all the same. */
async function StartAnalytics(): Promise<void> {
  if (!AnalyticsInstance.checkInitStatus()) throw new Error('The first-event store is not open');
}

const StartAdjust = async () => attribution.start(adjustConfig);

/** Hands what the phone told of itself to the headers of every later call. */
export function SetupQuillhaven(): void {
  const { persisted, connectionStatus } = store.getState();
  const { deviceInfo } = persisted;
  const device = {
    platformVersion: deviceInfo.getSystemVersion,
    readableVersion: deviceInfo.getReadableVersion,
    buildNumber: deviceInfo.getBuildNumber,
    connectionType: connectionStatus.currentConnectionType,
    manufacturerProduct: deviceInfo.getDeviceId,
    manufacturerName: deviceInfo.getDeviceManufacturer,
    brandName: deviceInfo.getDeviceBrand,
    deviceModel: deviceInfo.getDeviceModel,
    deviceId: deviceInfo.getUniqueId,
  } as const;
  for (const [key, value] of Object.entries(device)) {
    QuillhavenAPIInstance.changeConfigDevice(key as keyof typeof device, value);
  }
  QuillhavenAPIInstance.changeConfigProject('version', deviceInfo.getVersion);
  QuillhavenAPIInstance.changeConfigProject('buildNumber', deviceInfo.getBuildNumber);
}

/** The member's answer on tracking, the launch link and the replay; then the facts and the services. */
export async function runStartUpSteps(): Promise<void> {
  await Promise.all([StartATT(), inTime(followLinks), inTime(StartClarity)]);
  await Promise.all(
    [GetDeviceInfoObject, GetLocalizeObject, StartAnalytics, StartAdjust].map(inTime),
  );
  SetupQuillhaven();
}

/** Counts at most one launch in two hours. */
export async function CountAppLaunch(): Promise<void> {
  await whenRestored();
  const { appLaunchCount, lastAppLaunchTime } = store.getState().persisted.appLaunch;
  const now = Date.now();
  if (!isEnoughTimePassed(now, lastAppLaunchTime, 2, 'hour')) return;
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [
      {
        key: 'appLaunch',
        value: { appLaunchCount: appLaunchCount + 1, lastAppLaunchTime: now },
      },
    ],
  });
}
