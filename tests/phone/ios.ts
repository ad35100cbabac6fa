import { type Deeds, facebookAccess, permission } from './modules';
import type { Phone } from './phone';

type Answer<Given> = (given: Given) => void;

/** What only iPhones do. */
export const ios = {
  screen: { width: 390, height: 844, top: 47, bottom: 34 },
  wayToBackground: ['inactive', 'background'] as const,

  push: (data: Record<string, unknown>) => ({
    date: Date.now() / 1000,
    request: {
      identifier: `push-${Math.random()}`,
      content: { title: 'Velvano', body: 'Mesaj', data: null },
      trigger: { type: 'push', payload: { aps: { alert: 'Mesaj' }, ...data } },
    },
  }),

  deeds(phone: Phone): { modules: Deeds; expo: Deeds } {
    const { kept, screen, network } = phone;
    const { width, height } = screen.size;
    const window = { width, height, scale: 3, fontScale: 1 };
    let lastRequest = 0;
    const off = (answer: Answer<boolean>) => answer(false);
    /** An alert or a sheet, whose answer is the place or name of the button. */
    function show(
      text: string,
      buttons: (readonly [answer: number, label: string])[],
      answer: Answer<number>,
    ) {
      const dialog = {
        text,
        buttons: buttons.map(([, label]) => label),
        press: (button: string) => {
          phone.dialogs.splice(phone.dialogs.indexOf(dialog), 1);
          const [given = -1] = buttons.find(([, label]) => label === button) ?? [];
          phone.guard(button, () => answer(given));
        },
      };
      phone.dialogs.push(dialog);
    }
    return {
      modules: {
        PlatformConstants: {
          getConstants: () => ({
            interfaceIdiom: 'phone',
            osVersion: '18.5',
            systemName: 'iOS',
            reactNativeVersion: { major: 0, minor: 86, patch: 3 },
          }),
        },
        DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
        StatusBarManager: { getConstants: () => ({ HEIGHT: 47 }) },
        SettingsManager: { getConstants: () => ({ settings: {} }) },
        AccessibilityManager: {
          getCurrentBoldTextState: off,
          getCurrentGrayscaleState: off,
          getCurrentInvertColorsState: off,
          getCurrentReduceMotionState: off,
          getCurrentDarkerSystemColorsState: off,
          getCurrentPrefersCrossFadeTransitionsState: off,
          getCurrentReduceTransparencyState: off,
          getCurrentVoiceOverState: off,
        },
        AlertManager: {
          alertWithArgs: (
            {
              title = '',
              message = '',
              buttons = [],
            }: { title?: string; message?: string; buttons?: Record<string, string>[] },
            answer: (button: number, text: string) => void,
          ) =>
            show(
              `${title} ${message}`,
              buttons.flatMap((button) =>
                Object.entries(button).map(([key, label]) => [Number(key), label] as const),
              ),
              (button) => answer(button, ''),
            ),
        },
        ActionSheetManager: {
          showActionSheetWithOptions: (
            { title = '', options }: { title?: string; options: string[] },
            answer: Answer<number>,
          ) =>
            show(
              title,
              options.map((option, index) => [index, option] as const),
              answer,
            ),
        },
        LinkingManager: {
          getInitialURL: async () => phone.options.link ?? null,
          openURL: async () => true,
        },
        Networking: {
          sendRequest: (
            {
              data,
              ...request
            }: Parameters<typeof network.send>[1] & { data: Parameters<typeof network.send>[2] },
            answer: Answer<number>,
          ) => {
            lastRequest += 1;
            answer(lastRequest);
            network.send(lastRequest, { ...request, headers: { ...request.headers } }, data);
          },
        },
        FBLoginManager: {
          logInWithPermissions: async () => {
            // Whoever has refused tracking gets a "limited login", without an access token.
            if (kept.mayTrack) kept.facebook = facebookAccess();
            return { isCancelled: false };
          },
        },
      },
      expo: {
        ExpoDevice: {
          isDevice: true,
          brand: 'Apple',
          manufacturer: 'Apple',
          modelId: 'iPhone15,2',
          modelName: 'iPhone 14 Pro',
          osVersion: '18.5',
        },
        ExpoApplication: {
          getIosIdForVendorAsync: async () => '6F3C0000-0000-0000-0000-000000000001',
        },
        ExpoTrackingTransparency: {
          getAdvertisingId: () =>
            kept.mayTrack
              ? '11111111-2222-3333-4444-555555555555'
              : '00000000-0000-0000-0000-000000000000',
          getPermissionsAsync: async () => permission(kept.mayTrack),
          requestPermissionsAsync: async () => {
            // The question appears only while the app is active; asked earlier, it counts as not answered.
            if (phone.state === 'active') kept.mayTrack ??= true;
            return permission(kept.mayTrack);
          },
        },
        ExpoAppleAuthentication: {
          isAvailableAsync: async () => true,
          requestAsync: async () => ({
            user: 'apple-1001',
            identityToken: 'apple-identity-token',
            authorizationCode: 'apple-code',
            email: null,
            fullName: null,
          }),
        },
      },
    };
  },
};
