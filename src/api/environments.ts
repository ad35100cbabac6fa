import { settings } from '@/platform/settings';

/** The backends a developer can choose from. */
export const apiEnvironments = [
  'production',
  'staging',
  'dev',
  'dev1',
  'dev2',
  'dev3',
  'dev4',
  'dev5',
] as const;

/** Any environment without an address of its own is production. */
export const baseUrlOf = (environment: string): string =>
  settings.apiEnvironments[environment] || settings.apiBaseUrl;
