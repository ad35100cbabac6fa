import { settings } from '../settings';

type Library = typeof import('@react-native-firebase/analytics');
/** Only where the service is switched on does the build hold the library's other half. */
const library = (): Library => require('@react-native-firebase/analytics');

/** Nothing waits for the service, and no failure of it reaches anybody. */
function tell(
  run: (
    library: Library,
    analytics: ReturnType<Library['getAnalytics']>,
  ) => Promise<unknown> | unknown,
): void {
  if (!settings.firebase) return;
  Promise.resolve()
    .then(() => run(library(), library().getAnalytics()))
    .catch(() => {});
}

export const firebaseAnalytics = {
  /** The service collects nothing before. */
  start: () =>
    tell(({ setAnalyticsCollectionEnabled }, analytics) =>
      setAnalyticsCollectionEnabled(analytics, true),
    ),
  logEvent: (name: string, parameters?: Record<string, string>) =>
    tell(({ logEvent }, analytics) => logEvent(analytics, name, parameters)),
  logScreenView: (name: string) =>
    tell(({ logScreenView }, analytics) =>
      logScreenView(analytics, { screen_name: name, screen_class: name }),
    ),
  setUserId: (id: string | null) => tell(({ setUserId }, analytics) => setUserId(analytics, id)),
  setUserProperties: (properties: Record<string, string>) =>
    tell(({ setUserProperties }, analytics) => setUserProperties(analytics, properties)),
  /** On-device conversion measurement; fails when the service does. */
  measureConversion: async (kind: 'email' | 'phone', value: string): Promise<void> => {
    if (!settings.firebase) return;
    const {
      getAnalytics,
      initiateOnDeviceConversionMeasurementWithEmailAddress: measureEmail,
      initiateOnDeviceConversionMeasurementWithPhoneNumber: measurePhone,
    } = library();
    await (kind === 'email' ? measureEmail : measurePhone)(getAnalytics(), value);
  },
};
