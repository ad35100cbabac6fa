/*
 * Plays the native side of an Android phone for an app that runs without one. The deeds are built
 * for one phone and answer the calls of the app's JavaScript, parted into React Native's modules
 * and Expo's. They share that phone's state: alerts go into its dialogs, requests to its network,
 * a login into what it keeps, and the link it was opened with comes from its options.
 */
import { type Deeds, facebookAccess } from './modules';
import type { Outgoing, RequestData } from './network';
import type { Phone } from './phone';

/** What only Android phones do. */
export const android = {
  screen: { width: 360, height: 740, top: 24, bottom: 16 },
  wayToBackground: ['background'] as const,

  // The data stands both in the content and in the remote message of the trigger. Without a
  // message id a random one keeps two pushes apart.
  push: (data: Record<string, unknown>) => ({
    date: Date.now(),
    request: {
      identifier: String(data['google.message_id'] ?? Math.random()),
      content: { title: 'Velvano', body: 'Mesaj', data },
      trigger: { type: 'push', channelId: null, remoteMessage: { data } },
    },
  }),

  deeds(phone: Phone): { modules: Deeds; expo: Deeds } {
    const { kept, screen, network } = phone;
    const scale = 2;
    // Physical pixels, so a screen of 360 by 740 becomes 720 by 1480. The density goes with the
    // scale: 2 times Android's base of 160 is 320.
    const pixels = {
      width: screen.size.width * scale,
      height: screen.size.height * scale,
      scale,
      fontScale: 1,
      densityDpi: 320,
    };
    type Alert = { title?: string; message?: string } & Record<
      `button${string}`,
      string | undefined
    >;
    return {
      modules: {
        PlatformConstants: {
          getConstants: () => ({
            Version: 34,
            Release: '14',
            Model: 'Pixel 5',
            Brand: 'google',
            Manufacturer: 'Google',
            uiMode: 'normal',
            reactNativeVersion: { major: 0, minor: 86, patch: 3 },
          }),
        },
        DeviceInfo: {
          getConstants: () => ({
            Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
            isEdgeToEdge: true,
          }),
        },
        StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }) },
        DialogManagerAndroid: {
          getConstants: () => ({
            buttonClicked: 'buttonClicked',
            dismissed: 'dismissed',
            buttonPositive: -1,
            buttonNegative: -2,
            buttonNeutral: -3,
          }),
          /** One at a time: a new alert takes the place of the old one, which counts as dismissed. */
          showAlert(
            { title = '', message = '', ...config }: Alert,
            _failed: unknown,
            answer: (how: string, button?: number) => void,
          ) {
            // Goes through a copy, because each press takes its dialog out of the list.
            for (const open of [...phone.dialogs]) open.press('dismissed');
            // The order gives the numbers of the buttons, so a missing one keeps its place here
            // and is left out only of the list shown.
            const names = [config.buttonPositive, config.buttonNegative, config.buttonNeutral];
            const dialog = {
              text: `${title} ${message}`,
              buttons: names.filter((name) => name !== undefined),
              press: (button: string) => {
                // Taken out before the app is answered, so that an alert shown in reply doesn't
                // dismiss this one a second time.
                phone.dialogs.splice(phone.dialogs.indexOf(dialog), 1);
                // Places 0, 1 and 2 become -1, -2 and -3, the constants above. A name that is no
                // button, such as "dismissed", gives -1 here and counts as dismissed.
                const place = names.indexOf(button);
                phone.guard(button, () =>
                  place < 0 ? answer('dismissed') : answer('buttonClicked', -1 - place),
                );
              },
            };
            phone.dialogs.push(dialog);
          },
        },
        IntentAndroid: {
          getInitialURL: async () => phone.options.link ?? null,
          openURL: async () => true,
        },
        DeviceEventManager: {
          // React Native calls this when nothing in the app has taken the back button, so the
          // count tells how often "back" would have left the app.
          invokeDefaultBackPressHandler: () => {
            phone.leftByBack += 1;
          },
        },
        Networking: {
          sendRequest: (
            method: string,
            url: string,
            id: number,
            headers: string[][],
            data: RequestData | null,
            _responseType: string,
            _tellsProgress: boolean,
            timeout: number,
          ) => {
            // The headers come as pairs; of two with the same name the later one wins.
            const request: Outgoing = {
              method,
              url,
              headers: Object.fromEntries(headers),
              timeout,
            };
            network.send(id, request, data);
          },
        },
        FBLoginManager: {
          logInWithPermissions: async () => {
            // The access is stored before the answer, which itself says only that the login wasn't
            // cancelled.
            kept.facebook = facebookAccess();
            return { isCancelled: false };
          },
        },
        Clarity: { initialize: async () => true },
      },
      expo: {
        ExpoDevice: {
          isDevice: true,
          brand: 'google',
          manufacturer: 'Google',
          designName: 'redfin',
          modelName: 'Pixel 5',
          osVersion: '14',
        },
        ExpoApplication: {
          androidId: 'a1b2c3d4e5f60718',
          getInstallReferrerAsync: async () => 'utm_source=google-play',
        },
        ExpoCellular: { getCarrierNameAsync: async () => 'Türk Telekom' },
        ExpoTrackingTransparency: {
          getAdvertisingId: () => '38400000-8cf0-11bd-b23e-10b96e40000d',
        },
        NativeModulesProxy: { exportedMethods: {}, modulesConstants: {} },
      },
    };
  },
};
