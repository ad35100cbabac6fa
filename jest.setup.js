jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
// Outside services exist on devices only: their browser versions serve in tests.
for (const mockService of [
  'services/advertising',
  'services/appleSignIn',
  'services/attribution',
  'services/crashReports',
  'storage/encryptedStore',
  'storage/httpCookies',
  'services/facebook',
  'services/featureFlags',
  'services/firebaseAnalytics',
  'services/performance',
  'services/pushMessages',
  'services/sessionReplay',
  'storage/pickedPhotos',
]) {
  jest.mock(`./src/platform/${mockService}`, () =>
    jest.requireActual(`./src/platform/${mockService}.web`),
  );
}
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: () => require('node:crypto').randomUUID(),
}));
