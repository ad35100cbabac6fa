/*
 * Checks the base URL and the headers that `getAPIConfig` builds. The settings reach it through
 * shared state and not as arguments: constructing a `QuillhavenAPI` puts them there, so that has
 * to come before the call. The first test compares the full set of headers per device, and the
 * second follows the access token through later changes of the settings.
 */
import * as platform from '@/platform/platform';
import { dispatchToStore, type QuillhavenConfig, setProjectSettings } from './platformConfig';
import { QuillhavenAPI } from './QuillhavenAPI';
import { getAPIConfig } from './requestConfig';

const config = (device: 'iOS' | 'Android'): Partial<QuillhavenConfig> => ({
  project: {
    type: 'ReactNative',
    version: '4.2.0',
    buildNumber: '77',
    userAgentString: 'Velvano',
    bundleIdentifier: 'com.example.velvano',
    isDevelopment: false,
  },
  api: {
    endPoint: 'https://api.example.com',
    version: 10,
    extraHeaders: [{ key: 'x-show-sql', value: 'show' }],
  },
  device: {
    platform: device,
    platformVersion: '17.4',
    readableVersion: '4.2.0.77',
    buildNumber: '77',
    acceptedLanguage: 'tr',
    connectionType: 'WiFi',
    manufacturerProduct: 'model-code',
    deviceId: 'device-id',
    manufacturerName: 'maker',
    brandName: 'brand',
    deviceModel: 'model',
  },
  user: { uniqueCookieId: 'cookie-id', authorizationToken: 'jwt' },
});

/**
 * Expected on both devices and in the browser. `toEqual` compares the whole object, so an
 * additional header with a value fails the test as well.
 */
const common = {
  'Accept-Language': 'tr',
  Authorization: 'Bearer jwt',
  'x-react-native-version': '4.2.0 build:77',
  'x-network-status': 'WiFi',
  'x-manufacturer-product': 'model-code',
  'x-device-manufacturer': 'maker',
  'x-device-brand': 'brand',
  'x-device-model': 'model',
  'x-unique-cookie-id': 'cookie-id',
  'x-uuid': '',
  'x-show-sql': 'show',
};

test.each([
  [
    'an iPhone',
    'iOS',
    false,
    {
      ...common,
      'user-agent': 'Velvano/4.2.0 (com.example.velvano; build:77; iOS 17.4)',
      'x-ios-version': '17.4',
      'x-unique-vendor-identifier': 'device-id',
    },
  ],
  [
    'an Android phone',
    'Android',
    false,
    {
      ...common,
      'user-agent': 'OkHttp 4.2.0',
      'x-android-version': '17.4',
      'x-android-id': 'device-id',
    },
  ],
  [
    'a browser, which sends a user-agent of its own',
    'Android',
    true,
    { ...common, 'x-android-version': '17.4', 'x-android-id': 'device-id' },
  ],
] as const)('headers of %s', (_, device, isBrowser, headers) => {
  // Must be set before `getAPIConfig` runs: the browser row differs from the Android one only in
  // having no `user-agent`.
  jest.spyOn(platform, 'isBrowser').mockReturnValue(isBrowser);
  new QuillhavenAPI(config(device));
  expect(getAPIConfig()).toEqual({ baseURL: 'https://api.example.com', headers });
  expect(getAPIConfig({ requireAuth: false }).headers).not.toHaveProperty('Authorization');
});

test('a token never ends up in the defaults', () => {
  const platformApi = new QuillhavenAPI({});
  platformApi.changeAccessToken('jwt');
  expect(getAPIConfig().headers.Authorization).toBe('Bearer jwt');
  // Replacing the project settings must leave the token alone, as the next line shows.
  dispatchToStore(setProjectSettings({ api: { endPoint: '', version: 1, extraHeaders: [] } }));
  expect(getAPIConfig().headers.Authorization).toBe('Bearer jwt');
  // An empty config has to bring back the defaults. Had the token been written into the shared
  // default object, 'Bearer jwt' would return here instead of 'Bearer ' with nothing after it.
  new QuillhavenAPI({});
  expect(getAPIConfig().headers).toEqual({ 'Accept-Language': 'en', Authorization: 'Bearer ' });
});
