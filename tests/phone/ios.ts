/*
 * Supplies the iPhone's side of the simulated phone: its screen measures, the shape of its pushes
 * and the native functions that differ from Android's. The functions work on the phone they are
 * given, reading and changing what it keeps, adding dialogs to its list and passing requests to
 * its network. Alerts and sheets share one path, in which a pressed label is turned back into the
 * number that the app expects.
 */
import { type Deeds, facebookAccess, permission } from './modules';
import type { Outgoing, RequestData } from './network';
import type { Phone } from './phone';

type Answer<Given> = (given: Given) => void;
type Alert = { title?: string; message?: string; buttons: Record<string, string>[] };
type Sheet = { title?: string; options: string[] };
type Sent = Outgoing & { data: RequestData | null };

/** What only iPhones do. */
export const ios = {
  screen: { width: 390, height: 844, top: 47, bottom: 34 },
  wayToBackground: ['inactive', 'background'] as const,

  // The push's own data lies in the payload beside aps, while content.data is null, so a reader
  // has to look into the trigger. The date is in seconds, hence the division by 1000.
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
    // Counts up for this phone, so the first request gets id 1 and no id is used twice.
    let lastRequest = 0;
    /** An alert or a sheet, whose answer is the place or name of the button. */
    function show(
      text: string,
      buttons: (readonly [answer: number, label: string])[],
      answer: Answer<number>,
    ) {
      const dialog = {
        text,
        buttons: buttons.map(([, label]) => label),
        // Takes the dialog off the list before answering, because the answer may open another one
        // at once. A label that isn't among the buttons answers -1.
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
        AccessibilityManager: {
          getCurrentReduceTransparencyState: (answer: Answer<boolean>) => answer(false),
        },
        AlertManager: {
          alertWithArgs: ({ title = '', message = '', buttons }: Alert, answer: Answer<number>) => {
            // The name of a button's entry is its number as text: [{ '0': 'Evet' }, { '1': 'Tamam'
            // }] becomes [[0, 'Evet'], [1, 'Tamam']], and pressing 'Tamam' answers 1.
            const labels = buttons.flatMap((button) => Object.entries(button));
            const named = labels.map(([key, label]) => [Number(key), label] as const);
            show(`${title} ${message}`, named, answer);
          },
        },
        ActionSheetManager: {
          showActionSheetWithOptions: ({ title = '', options }: Sheet, answer: Answer<number>) => {
            // A sheet answers with the place in the list, counted from 0.
            const named = options.map((option, index) => [index, option] as const);
            show(title, named, answer);
          },
        },
        LinkingManager: {
          getInitialURL: async () => phone.options.link ?? null,
          openURL: async () => true,
        },
        Networking: {
          sendRequest: ({ data, headers, ...request }: Sent, answer: Answer<number>) => {
            lastRequest += 1;
            // The app must know the id before the request goes out, since the later network events
            // are matched to their request by it.
            answer(lastRequest);
            // The headers are copied because a form's content-type is written into them on the
            // way.
            network.send(lastRequest, { ...request, headers: { ...headers } }, data);
          },
        },
        FBLoginManager: {
          logInWithPermissions: async () => {
            // Whoever has refused tracking gets a "limited login", without an access token.
            if (kept.mayTrack) kept.facebook = facebookAccess();
            // Reported as not cancelled in both cases, so the app can notice the refusal only by
            // the missing access token.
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
          }),
        },
      },
    };
  },
};
