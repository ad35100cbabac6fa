import type * as phone from './facebook';
import { askOutside } from './recorder';

const example: phone.FacebookAccess = { userId: 'facebook-1001', accessToken: 'facebook-token' };

/** Plays the service's part for whoever tries the app in a browser, as a member who agrees. */
export const facebook: typeof phone.facebook = {
  currentAccess: async () => askOutside('facebook.currentAccess', [], null),
  logIn: async (permissions) => askOutside('facebook.logIn', [permissions], example),
  renewAccess: async () =>
    askOutside('facebook.renewAccess', [], { ...example, accessToken: 'facebook-token-renewed' }),
  logOut: () => askOutside('facebook.logOut', [], undefined),
  logEvent: (name, parameters = {}) =>
    askOutside('facebook.logEvent', [name, parameters], undefined),
};
