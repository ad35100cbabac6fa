import { adjustConfig } from '@/analytics/AnalyticsSenders';
import { AnalyticsInstance } from '@/analytics/firstEvents';
import { QuillhavenAPIInstance } from '@/api/QuillhavenAPISetup';
import { deviceIsKnown } from '@/navigation/deepLinks';
import {
  readDeviceFacts,
  readInstallReferrer,
  readLocaleFacts,
} from '@/platform/device/deviceFacts';
import { advertising } from '@/platform/services/advertising';
import { attribution } from '@/platform/services/attribution';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { startPerformance } from '@/platform/services/performance';
import { sessionReplay } from '@/platform/services/sessionReplay';
import { changePersisted } from '@/store/changePersisted';
import type { DeviceInfo, LocalizeInfo } from '@/store/persistedRecords';
import { store } from '@/store/store';
import { StartURLCatcher } from './launchLink';

const longestStep = 5000;

/** A step that fails or has no answer in time holds up nobody. */
export async function inTime(step: () => Promise<unknown>): Promise<void> {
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

/** The only step that waits for the member. What they allow is read after all steps, and only then. */
const StartATT = () => advertising.ask().catch(() => {});

const StartClarity = () => sessionReplay.start();

const keepDeviceInfo = (facts: Partial<DeviceInfo>) =>
  changePersisted({ deviceInfo: { ...store.getState().persisted.deviceInfo, ...facts } });

export async function GetDeviceInfoObject(): Promise<void> {
  try {
    const facts = await readDeviceFacts(store.getState().temporaryAppState.safeAreaInsets.top);
    QuillhavenAPIInstance.changeConfigProject('version', facts.getVersion);
    keepDeviceInfo(facts);
  } catch (error) {
    notifyBugsnagAboutError(error, 'ErrorWhenGetDeviceInfoData', {});
  }
}

/** The shop's own service takes its time: only the first start asks it, and goes on meanwhile. */
export async function GetInstallReferrer(): Promise<void> {
  keepDeviceInfo({ getInstallReferrer: await readInstallReferrer() });
}

export async function GetLocalizeObject(): Promise<void> {
  let localizeInfo: LocalizeInfo;
  try {
    localizeInfo = await readLocaleFacts();
  } catch (error) {
    notifyBugsnagAboutError(error, 'ErrorWhenGetLocalizeData', {});
    return;
  }
  changePersisted({ localizeInfo });
}

/** Without its store the analytics knows no first events; the app works all the same. */
async function StartAnalytics(): Promise<void> {
  firebaseAnalytics.start();
  startPerformance();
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
  await Promise.all([StartATT(), inTime(StartURLCatcher), inTime(StartClarity)]);
  await Promise.all([GetDeviceInfoObject, StartAnalytics, StartAdjust].map(inTime));
  SetupQuillhaven();
  deviceIsKnown();
}
