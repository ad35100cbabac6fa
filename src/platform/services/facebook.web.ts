import type * as phone from './facebook';
import { askOutside } from './recorder';

const example: phone.FacebookAccess = { userId: 'facebook-1001', accessToken: 'facebook-token' };

/** Like a phone, the browser knows who has signed in until they sign out. */
let signedIn: phone.FacebookAccess | null = null;
const remember = (access: phone.FacebookAccess | null) => {
  signedIn = access;
  return access;
};

/** Plays the service's part for whoever tries the app in a browser, as a member who agrees. */
export const facebook: typeof phone.facebook = {
  currentAccess: async () => askOutside('facebook.currentAccess', [], signedIn),
  logIn: async (permissions) => remember(askOutside('facebook.logIn', [permissions], example)),
  renewAccess: async () =>
    remember(
      askOutside('facebook.renewAccess', [], { ...example, accessToken: 'facebook-token-renewed' }),
    ),
  logOut: () => {
    askOutside('facebook.logOut', [], undefined);
    signedIn = null;
  },
  logEvent: (name, parameters = {}) =>
    askOutside('facebook.logEvent', [name, parameters], undefined),
};
