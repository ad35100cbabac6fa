import type { AppSettings } from '@/store/appSettings';
import { changePersisted } from '@/store/changePersisted';
import { getStoreState } from '@/store/store';

export const GetDeveloperSettingsOverrideAppSettings = (): AppSettings | null =>
  getStoreState().persisted.developerSettingsOverrideAppSettings;

const keep = (value: AppSettings | null) =>
  changePersisted({ developerSettingsOverrideAppSettings: value });

/** From now on these switches hold, whatever tests and remote flags say. */
export const SetDeveloperSettingsOverrideAppSettings = (settings: AppSettings): void =>
  keep(settings);

/** Ends that with the next start or logout. */
export const ClearDeveloperSettingsOverrideAppSettings = (): void => keep(null);
