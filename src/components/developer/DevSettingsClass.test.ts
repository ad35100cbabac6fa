/*
 * Runs DevSettingsClass against the real store, to show that settings without an error system can
 * still be read and get completed, and how services are toggled.
 */
import type { DeveloperSettings } from '@/store/persistedRecords';
import { store } from '@/store/store';
import { DevSettingsClass } from './DevSettingsClass';

const settings = () => store.getState().persisted.developerSettings;

test('a record from an older build gets its error system when the helper is switched', () => {
  const whole = settings().errorSystem;
  // The cast lets the test store a record without errorSystem, which the type forbids.
  DevSettingsClass.changeDevSettings({ showDevMenu: false } as DeveloperSettings);
  expect(DevSettingsClass.getSlownessDuration()).toBe('0');
  DevSettingsClass.showDevHelper();
  expect(settings()).toEqual({ showDevMenu: true, errorSystem: whole });
});

test('a service is added or taken away, and "all" stands for every one', () => {
  const toggle = DevSettingsClass.changeErrorGivingServices;
  toggle('me');
  toggle('all');
  expect(DevSettingsClass.isRouteInActiveErrorGivingServices('swipe/left')).toBe(true);
  // Taking "all" away removes that entry alone, so "me" from before stays.
  toggle('all');
  expect(DevSettingsClass.isRouteInActiveErrorGivingServices('swipe/left')).toBe(false);
  expect(settings().errorSystem.services).toEqual(['me']);
});
