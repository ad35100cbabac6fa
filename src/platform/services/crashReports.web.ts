/*
 * Hands crash-report calls to askOutside instead of a reporting service. Breadcrumb metadata,
 * errors and payloads go through maskSecrets first, as on a phone.
 */
import type * as phone from './crashReports';
import { maskSecrets } from './maskSecrets';
import { askOutside } from './recorder';

export const startCrashReports: typeof phone.startCrashReports = () =>
  askOutside('crashReports.start', [], undefined);

export const leaveBreadcrumb: typeof phone.leaveBreadcrumb = (
  message = 'unset',
  metadata = { type: 'manual' },
) => askOutside('crashReports.breadcrumb', [message, maskSecrets(metadata)], undefined);

/**
 * Masking also turns an Error into a plain object with its name, message and own fields, so what
 * is handed on can be read as data.
 */
export const notifyBugsnagAboutError: typeof phone.notifyBugsnagAboutError = (
  error,
  errorIdentifier,
  payload,
) =>
  askOutside(
    'crashReports.notify',
    [maskSecrets(error), errorIdentifier, maskSecrets(payload)],
    undefined,
  );

export const setCrashReportUser: typeof phone.setCrashReportUser = (id, email, name) =>
  askOutside('crashReports.setUser', [id, email, name], undefined);
