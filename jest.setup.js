jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Outside services exist on devices only: their browser versions serve in tests.
for (const mockService of [
  'advertising',
  'appleSignIn',
  'attribution',
  'crashReports',
  'encryptedStore',
  'facebook',
  'featureFlags',
  'firebaseAnalytics',
  'performance',
  'sessionReplay',
]) {
  jest.mock(`./src/platform/${mockService}`, () =>
    jest.requireActual(`./src/platform/${mockService}.web`),
  );
}
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: () => require('node:crypto').randomUUID(),
}));
