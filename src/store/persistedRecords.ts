/*
 * Declares the records of the three persisted slices and builds their defaults. The defaults do
 * more than fill a new install: at a restore the type of each stored value is compared with its
 * default, so a default's type decides what can come back. They are built by functions, so every
 * call gives new nested objects that no other state shares.
 */
import type { PostLoginAnswer } from '@/api/records';
import type { AppSettings } from './appSettings';

/**
 * The keys are named like getters but hold the results as plain values, so the record can be
 * written as JSON.
 */
export type DeviceInfo = {
  getSystemVersion: string;
  /** The device's id for this app. */
  getUniqueId: string;
  getManufacturer: string;
  /** 0 to 1. */
  getBatteryLevel: number;
  getInstallReferrer: string;
  hasNotch: boolean;
  getVersion: string;
  /** iOS device-check token; absent when it could not be read. */
  getDeviceToken?: string;
  getDeviceId: string;
  getReadableVersion: string;
  getBuildNumber: string;
  getDeviceManufacturer: string;
  getDeviceModel: string;
  getDeviceBrand: string;
  getCarrier: string;
  getIsEmulator: boolean;
};

export type LocalizeInfo = {
  country: string;
  /** JSON text of the device's list. */
  locales: string;
  /** JSON text of the device's list. */
  currencies: string;
  timeZone: string;
  usesAutoTimeZone: boolean;
  usesAutoDateAndTime: boolean;
  calendar: string;
};

/**
 * active_ab_test is text here instead of the answer's own type. Its default is a string, so a
 * stored value of another type is dropped at a restore.
 */
export type PostLoginData = Omit<PostLoginAnswer, 'active_ab_test'> & {
  active_ab_test: string;
  user_id?: number;
  show_popup?: string;
  reason_text_for_no_matches?: string;
};

/**
 * Nested records are merged key by key at a restore, while a list such as services is taken whole.
 */
export type DeveloperSettings = {
  showDevMenu: boolean;
  errorSystem: {
    isActive: boolean;
    services: string[];
    isRandomError: boolean;
    /**
     * Null is the unset state; a stored string may take its place.
     */
    slownessPossibility: string | null;
    slownessDuration: string | null;
  };
};

export type Persisted = {
  deviceInfo: DeviceInfo;
  localizeInfo: LocalizeInfo;
  uniqueCookieId: string;
  lastKnownUserId: string;
  /**
   * While this is false the slice is not written to storage, so the defaults can't replace the
   * stored record before it has been read.
   */
  rehydrateComplete: boolean;
  firstOpen: boolean;
  firstOpenTime: number;
  appLaunch: { appLaunchCount: number; lastAppLaunchTime: number };
  sessionLaunch: { sessionLaunchCount: number; lastSessionLaunchTime: number };
  rateUs: { rateUsDecision: string; lastRateUsTime: number };
  loggedInBefore: boolean;
  pushIsRequested: boolean;
  pushPermissionAskNextTime: number;
  pushPermissionStatus: 'firstOpen' | 'given' | 'softDeny' | 'hardDeny';
  pushDeviceToken: string;
  postLoginData: PostLoginData;
  postLoginDataInSessionLaunch: PostLoginData;
  advertisingID: string;
  isLimitAdTrackingEnabled: boolean;
  apiEndPoint: string;
  lastTriedLoginMethod: string;
  developerSettings: DeveloperSettings;
  /**
   * Left out of the slice's stored JSON and kept in secure storage under a key of its own; the
   * restore puts it back into the record.
   */
  jwt: string;
  extraHeaders: string[];
  /**
   * Since the default is null, a stored record is taken whole here and not merged field by field.
   */
  developerSettingsOverrideAppSettings: AppSettings | null;
  /** Written only when a rate-us answer is noted beside the rate slice. */
  rateUsDecision?: string;
};

export type PersistedRate = {
  rehydrateComplete: boolean;
  rateUsDecision: 'notShown' | 'yes_yes' | 'yes_no' | 'no_yes' | 'no_no';
  lastRateUsTime: number;
  inAppShownCount: number;
};

/**
 * The expiry is a Date when it was set in this run and a string once it has passed through JSON,
 * so readers must handle both.
 */
export type Cookie = { key: string; value: unknown; expireDate: Date | string };
export type PersistedCookie = { cookies: Cookie[]; rehydrateComplete: boolean };

/**
 * The two post-login fields each get their own call, so they don't share one object.
 */
export const defaultPostLoginData = (): PostLoginData => ({
  messages_sent_count: 0,
  photo_upload_count: 0,
  profiles_visited_count: 0,
  winks_sent_count: 0,
  user_age: 0,
  user_age_group: '',
  user_city_text: '',
  user_gender_text: '',
  active_ab_test: '',
  user_id: -1,
  ge: '',
  gp: '',
  show_popup: '',
  reason_text_for_no_matches: '',
});

/**
 * The id is passed in, which keeps this function free of random values. A stored uniqueCookieId
 * replaces it at a restore, so an install keeps its first stored id.
 */
export const defaultPersisted = (uniqueCookieId: string): Persisted => ({
  deviceInfo: {
    getSystemVersion: '',
    getUniqueId: '',
    getManufacturer: '',
    getBatteryLevel: 0,
    getInstallReferrer: '',
    hasNotch: false,
    getVersion: '',
    getDeviceToken: '',
    getDeviceId: '',
    getReadableVersion: '',
    getBuildNumber: '',
    getDeviceManufacturer: '',
    getDeviceModel: '',
    getDeviceBrand: '',
    getCarrier: '',
    getIsEmulator: false,
  },
  localizeInfo: {
    country: '',
    locales: '',
    currencies: '',
    timeZone: '',
    usesAutoTimeZone: false,
    usesAutoDateAndTime: false,
    calendar: '',
  },
  uniqueCookieId,
  lastKnownUserId: '',
  rehydrateComplete: false,
  firstOpen: true,
  firstOpenTime: 0,
  appLaunch: { appLaunchCount: 0, lastAppLaunchTime: 0 },
  sessionLaunch: { sessionLaunchCount: 0, lastSessionLaunchTime: 0 },
  rateUs: { rateUsDecision: 'notShown', lastRateUsTime: 0 },
  loggedInBefore: false,
  pushIsRequested: false,
  pushPermissionAskNextTime: 0,
  pushPermissionStatus: 'firstOpen',
  pushDeviceToken: '',
  postLoginData: defaultPostLoginData(),
  postLoginDataInSessionLaunch: defaultPostLoginData(),
  advertisingID: '',
  isLimitAdTrackingEnabled: true,
  apiEndPoint: 'production',
  lastTriedLoginMethod: '',
  developerSettings: {
    showDevMenu: false,
    errorSystem: {
      isActive: false,
      services: [],
      isRandomError: false,
      slownessPossibility: null,
      slownessDuration: null,
    },
  },
  jwt: '',
  extraHeaders: [],
  developerSettingsOverrideAppSettings: null,
});

/**
 * A stored record that lacks one of these fields takes it from here.
 */
export const defaultPersistedRate = (): PersistedRate => ({
  rehydrateComplete: false,
  rateUsDecision: 'notShown',
  lastRateUsTime: 0,
  inAppShownCount: 0,
});

/**
 * A stored list replaces the empty one as a whole.
 */
export const defaultPersistedCookie = (): PersistedCookie => ({
  cookies: [],
  rehydrateComplete: false,
});
