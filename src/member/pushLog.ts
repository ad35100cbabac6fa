/*
 * Prints the steps of the push permission flow to the console for pushPermission.ts, which names
 * each step by its key and may add a payload. The switch is worked out once, when the module
 * loads, and is read again through its getter at each call. A payload goes through maskSecrets
 * before it is printed, so callers hand over the plain object.
 */
import { maskSecrets } from '@/platform/services/maskSecrets';
import { settings } from '@/platform/settings';

/**
 * The getter hands out this same object, so a change to its field counts from the next log call,
 * while a later change of settings.pushLogs does not.
 */
export const DefaultProjectSettings = { showPushNotificationLogs: settings.pushLogs !== '' };
export const GetDefaultProjectSettings = () => DefaultProjectSettings;

const steps = {
  log_001: 'The permission check starts.',
  log_002: 'The check waits for the restored settings.',
  log_003: 'Messages are allowed, and there is a token.',
  log_004: 'Messages are allowed, but there is no token yet.',
  log_005: 'Messages are not allowed; the member was asked before.',
  log_006: "The permission was taken back in the system's settings.",
  log_007: 'The system has refused: nobody is asked again.',
  log_008: 'The member has put it off.',
  log_009: 'Enough time has passed to ask again.',
  log_010: "The app's own question is shown.",
  log_011: "The app's own question is answered with no.",
  log_012: "The app's own question is answered with yes.",
  log_013: 'The request was answered in time.',
  log_014: 'The system has given the permission.',
  log_015: 'The system has refused, or the request has failed.',
  log_016: 'The Firebase token is there.',
  log_016_e: 'There is no Firebase token.',
  log_017: "Apple's token is there.",
  log_018: 'The server is told of the permission.',
  log_019: 'A message has launched the app.',
};

/** Tells a step on the way to push messages, in builds that are to tell them. Tokens are never told. */
export function consoleLogPushNotification(key: keyof typeof steps, payload?: object): void {
  if (!GetDefaultProjectSettings().showPushNotificationLogs) return;
  // The %c takes the second argument as CSS for the text after it.
  console.log(`%c${steps[key]}`, 'color: white; background: red');
  if (payload) console.log('Payload:', maskSecrets(payload));
}
