import {
  getAnalytics,
  initiateOnDeviceConversionMeasurementWithEmailAddress,
  initiateOnDeviceConversionMeasurementWithPhoneNumber,
  logEvent,
  logScreenView,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { settings } from '../settings';

/** Nothing waits for the service, and no failure of it reaches anybody. */
function tell(run: () => Promise<unknown> | unknown): void {
  if (!settings.firebase) return;
  Promise.resolve()
    .then(run)
    .catch(() => {});
}

export const firebaseAnalytics = {
  logEvent: (name: string, parameters?: Record<string, string>) =>
    tell(() => logEvent(getAnalytics(), name, parameters)),
  logScreenView: (name: string) =>
    tell(() => logScreenView(getAnalytics(), { screen_name: name, screen_class: name })),
  setUserId: (id: string) => tell(() => setUserId(getAnalytics(), id)),
  setUserProperties: (properties: Record<string, string>) =>
    tell(() => setUserProperties(getAnalytics(), properties)),
  /** On-device conversion measurement; fails when the service does. */
  measureConversion: async (kind: 'email' | 'phone', value: string): Promise<void> => {
    if (!settings.firebase) return;
    await (kind === 'email'
      ? initiateOnDeviceConversionMeasurementWithEmailAddress(getAnalytics(), value)
      : initiateOnDeviceConversionMeasurementWithPhoneNumber(getAnalytics(), value));
  },
};
