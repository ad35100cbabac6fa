/*
 * Stands in for Apple's sign-in in a browser: both calls go through askOutside, signing in with an
 * example credential and availability with whether the platform counts as iOS.
 */
import { isIOS } from '../platform';
import type * as phone from './appleSignIn';
import { askOutside } from './recorder';

const example: phone.AppleCredential = {
  user: 'apple-1001',
  email: 'deniz@example.com',
  fullName: { givenName: 'Deniz', familyName: 'Kaya' },
  identityToken: 'apple-identity',
  authorizationCode: 'apple-code',
};

export const appleSignIn: typeof phone.appleSignIn = {
  isAvailable: async () => askOutside('apple.isAvailable', [], isIOS()),
  signIn: async () => askOutside('apple.signIn', [], example),
};
