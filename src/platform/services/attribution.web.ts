/*
 * Passes the attribution calls to askOutside under 'attribution.' and the method's name. Unlike on
 * a phone, nothing is held back for want of a token or an earlier start.
 */
import type * as phone from './attribution';
import { askOutside } from './recorder';

const tell = (call: string, ...details: unknown[]) =>
  askOutside(`attribution.${call}`, details, undefined);

export const attribution: typeof phone.attribution = {
  start: (config) => tell('start', config),
  sendEvent: (token, parameters = []) => tell('sendEvent', token, parameters),
  setPushToken: (token) => tell('setPushToken', token),
  stop: () => tell('stop'),
};
