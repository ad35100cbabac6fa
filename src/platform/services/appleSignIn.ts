import * as AppleAuthentication from 'expo-apple-authentication';

export type AppleCredential = {
  user: string;
  email: string | null;
  fullName: { givenName: string | null; familyName: string | null } | null;
  identityToken: string | null;
  authorizationCode: string | null;
};

/** Sign in with Apple; fails with the service's error, code "ERR_REQUEST_CANCELED" when the member cancels. */
export const appleSignIn = {
  isAvailable: (): Promise<boolean> => AppleAuthentication.isAvailableAsync().catch(() => false),
  async signIn(): Promise<AppleCredential> {
    const { FULL_NAME, EMAIL } = AppleAuthentication.AppleAuthenticationScope;
    return AppleAuthentication.signInAsync({ requestedScopes: [FULL_NAME, EMAIL] });
  },
};
