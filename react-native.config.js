const isOn = Boolean(process.env.EXPO_PUBLIC_FIREBASE);
const left = { platforms: { android: null, ios: null } };

// Without the operator's Firebase files the library would end the app at launch.
module.exports = {
  dependencies: isOn
    ? {}
    : Object.fromEntries(
        ['app', 'analytics', 'crashlytics', 'perf'].map((part) => [
          `@react-native-firebase/${part}`,
          left,
        ]),
      ),
};
