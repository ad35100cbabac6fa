import { leaveBreadcrumb } from '@/platform/services/crashReports';

/** Leaves a trace of how far a start or a login has come, for crash reports. */
export const noteStep = (message: string, component: string, type = 'log'): void =>
  leaveBreadcrumb(message, { type, component });
