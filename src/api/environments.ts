import { settings } from '@/platform/settings';

/** The backends that there may be. */
const apiEnvironments = [
  'production',
  'staging',
  'dev',
  'dev1',
  'dev2',
  'dev3',
  'dev4',
  'dev5',
] as const;

export type ApiEnvironment = (typeof apiEnvironments)[number];

/** The backends a developer can choose from: those that have an address. */
export const offeredEnvironments = (): ApiEnvironment[] =>
  apiEnvironments.filter((name) => name === 'production' || settings.apiEnvironments[name]);

/** Any environment without an address of its own is production. */
export const baseUrlOf = (environment: string): string =>
  settings.apiEnvironments[environment] || settings.apiBaseUrl;
