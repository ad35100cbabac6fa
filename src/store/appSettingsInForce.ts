/*
 * Works out which switches apply and puts them in the store, where the getters and hooks below
 * read them. Both setters start from the switches already in force, add their own layer and hand
 * the result to `putInForce`, which adds the developer's override. Layers therefore build up from
 * call to call.
 */
import {
  type AppSettings,
  abTestSettings,
  DefaultGrowthBookAppSettings,
  DefaultTemporaryAppSettings,
} from './appSettings';
import { dispatchWithPromise, store, useStore } from './store';

/** The developer's override, laid over last, wins over every other layer. */
export function MergeDeveloperSettingsOverrideAppSettings(settings: AppSettings): AppSettings {
  const override = store.getState().persisted.developerSettingsOverrideAppSettings;
  return override === null ? settings : { ...settings, ...override };
}

/**
 * Returns nothing, so callers can't wait for the change.
 */
const putInForce = (settings: AppSettings) =>
  void dispatchWithPromise({
    type: 'SET_TEMPORARY_APP_SETTINGS',
    object: MergeDeveloperSettingsOverrideAppSettings(settings),
  });

/** Lays a member's A/B test over the present switches. */
export function SetTemporaryAppSettings(abTest = ''): void {
  const { temporaryAppSettings } = store.getState().temporaryAppState;
  // Later spreads win. After 'swipe:noSwipe' has set `swipe` to false, a call with '' adds nothing
  // and `swipe` stays false, because the present switches lie over the defaults.
  putInForce({
    ...DefaultTemporaryAppSettings,
    ...temporaryAppSettings,
    ...abTestSettings(abTest),
  });
}

/** Lays the remote flags over the present switches. */
export function SetTemporaryAppSettingsForGrowthBook(): void {
  const { temporaryAppSettings, growthBookAppSettings } = store.getState().temporaryAppState;
  // The flag defaults come first, so a flag that is absent falls back to its default instead of
  // keeping its present value.
  putInForce({
    ...temporaryAppSettings,
    ...DefaultGrowthBookAppSettings,
    ...growthBookAppSettings,
  });
}

/**
 * A single reading for code outside components; it doesn't follow later changes.
 */
export const getAppSettingsWithKey = (key: keyof AppSettings): boolean =>
  store.getState().temporaryAppState.temporaryAppSettings[key];

/**
 * A hook in spite of its name: call it only while a component renders, never conditionally.
 */
export const GetTemporaryAppSettings = (): AppSettings =>
  useStore((state) => state.temporaryAppState.temporaryAppSettings);

export const useAppSettingsWithKey = (key: keyof AppSettings): boolean =>
  useStore((state) => state.temporaryAppState.temporaryAppSettings[key]);

export function useAppSettings() {
  const { preferences, boost } = GetTemporaryAppSettings();
  return { showPreferences: preferences, showBoost: boost };
}
