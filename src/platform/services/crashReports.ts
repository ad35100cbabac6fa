import Bugsnag from '@bugsnag/expo';
import { getCrashlytics, log, recordError } from '@react-native-firebase/crashlytics';
import { settings } from '../settings';
import { maskSecrets } from './maskSecrets';

const { bugsnagKey, firebase } = settings;

export function startCrashReports(): void {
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
  if (firebase) log(getCrashlytics(), message);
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
  if (firebase) recordError(getCrashlytics(), reported, errorIdentifier);
}

export function setCrashReportUser(id: string, email: string, name: string): void {
  if (bugsnagKey) Bugsnag.setUser(id, email, name);
}
