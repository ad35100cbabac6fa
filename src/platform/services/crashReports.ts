import Bugsnag from '@bugsnag/expo';
import { settings } from '../settings';
import { maskSecrets } from './maskSecrets';

const { bugsnagKey, firebase } = settings;

type Library = typeof import('@react-native-firebase/crashlytics');
/** Only where the service is switched on does the build hold the library's other half. */
const library = (): Library => require('@react-native-firebase/crashlytics');

export function startCrashReports(): void {
  if (firebase) {
    const { getCrashlytics, setCrashlyticsCollectionEnabled } = library();
    setCrashlyticsCollectionEnabled(getCrashlytics(), true).catch(() => {});
  }
  if (!bugsnagKey) return;
  Bugsnag.start({
    apiKey: bugsnagKey,
    // Not the requests and console lines that the service would note by itself: they may hold secrets.
    enabledBreadcrumbTypes: ['error', 'manual', 'navigation', 'process', 'state', 'user'],
  });
}

export function leaveBreadcrumb(message = 'unset', metadata: object = { type: 'manual' }): void {
  const safe = maskSecrets(metadata) as Record<string, unknown>;
  if (bugsnagKey) Bugsnag.leaveBreadcrumb(message, safe);
  if (firebase) library().log(library().getCrashlytics(), message);
}

/** Reports a failure that the app dealt with; the report holds no secrets. */
export function notifyBugsnagAboutError(
  error: unknown,
  errorIdentifier: string,
  payload: object,
): void {
  const reported = error instanceof Error ? error : new Error(errorIdentifier);
  if (bugsnagKey) {
    Bugsnag.notify(reported, (event) => {
      event.addMetadata('object', maskSecrets({ errorIdentifier, payload }));
    });
  }
  if (firebase) {
    const { getCrashlytics, recordError } = library();
    recordError(getCrashlytics(), reported, errorIdentifier);
  }
}

export function setCrashReportUser(id: string, email: string, name: string): void {
  if (bugsnagKey) Bugsnag.setUser(id, email, name);
}
