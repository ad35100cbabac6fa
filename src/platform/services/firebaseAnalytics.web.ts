/*
 * Passes the analytics calls to askOutside under 'firebase.' and the method's name, whether or not
 * the service is switched on in the settings.
 */
import type * as phone from './firebaseAnalytics';
import { askOutside } from './recorder';

const tell = (call: string, ...details: unknown[]) =>
  askOutside(`firebase.${call}`, details, undefined);

export const firebaseAnalytics: typeof phone.firebaseAnalytics = {
  start: () => tell('start'),
  logEvent: (name, parameters) => tell('logEvent', name, parameters),
  logScreenView: (name) => tell('logScreenView', name),
  setUserId: (id) => tell('setUserId', id),
  setUserProperties: (properties) => tell('setUserProperties', properties),
  // Only the kind is passed on; the email address or phone number itself stays out.
  measureConversion: async (kind) => tell('measureConversion', kind),
};
