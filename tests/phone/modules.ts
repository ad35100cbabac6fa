/*
 * Answers for the native modules that behave alike on both platforms, and provides the classes on
 * which Expo's modules are built. What must outlast a single start, such as storage, keychain,
 * permissions and the Facebook login, is read from and written to the phone's kept data. Network
 * calls go to the phone's network, delayed work to its timers, and many results pass through
 * phone.inside before the app gets them. The functions come back in three groups, for React
 * Native's modules, Expo's modules and those built into the code.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Phone } from './phone';
import type { ExpoModule } from './surface';

/** What native functions do, by module. One that isn't here answers with the least that its type allows. */
export type Deeds = Record<string, Record<string, unknown>>;

/**
 * Turns an event's prop name into its native name: 'onButtonPress' becomes 'topButtonPress'. A
 * name that doesn't begin with 'on' stays as it is.
 */
export const topName = (event: string) => event.replace(/^on/, 'top');
/**
 * Ignores what it is asked and resolves to the same value at each call, so an object given here is
 * shared by all its receivers.
 */
const give = (value: unknown) => async () => value;

/**
 * Keeps three cases apart: undefined is 'undetermined' and may be asked, true is 'granted', and
 * false is 'denied' and can't be asked again.
 */
export const permission = (isAllowed: boolean | undefined) => ({
  status: isAllowed === undefined ? 'undetermined' : isAllowed ? 'granted' : 'denied',
  granted: isAllowed === true,
  canAskAgain: isAllowed !== false,
  expires: 'never',
});

const anHour = 3_600_000;
/** What Facebook hands out for Elif. */
export function facebookAccess() {
  // Read at each call, so the token is always fresh when handed out and its times agree with each
  // other.
  const now = Date.now();
  return {
    accessToken: 'facebook-token',
    userID: 'facebook-1001',
    applicationID: '1',
    permissions: [],
    declinedPermissions: [],
    expiredPermissions: [],
    expirationTime: now + anHour,
    lastRefreshTime: now,
    dataAccessExpirationTime: now + anHour,
  };
}

type Listener = (...given: unknown[]) => void;
export type Emitter = { emit: (event: string, ...given: unknown[]) => void };

/** The classes that all of Expo's modules are made of. */
export function expoCore(phone: Phone, modules: Record<string, ExpoModule>) {
  // Keeps listeners by event name. They are held in a set, so the same function added twice for
  // one event is called once, and a single remove takes it away.
  class EventEmitter implements Emitter {
    readonly #listeners = new Map<string, Set<Listener>>();
    addListener(event: string, listener: Listener) {
      const all = this.#listeners.get(event) ?? new Set();
      this.#listeners.set(event, all.add(listener));
      return { remove: () => all.delete(listener) };
    }
    emit(event: string, ...given: unknown[]) {
      // Goes through a copy, so listeners may add or remove others while the event is being told;
      // such changes count from the next event on. The guard is entered for each listener
      // separately.
      for (const listener of [...(this.#listeners.get(event) ?? [])])
        phone.guard(event, () => listener(...given));
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    // Describes a view to React Native from its listed props and events. An event 'onLoad' becomes
    // a valid attribute and also the entry topLoad with the registration name 'onLoad'. A name
    // that isn't among the modules gets an empty description.
    getViewConfig: (name: string) => {
      const { props, events } = modules[name] ?? { props: [], events: [] };
      return phone.inside({
        validAttributes: Object.fromEntries([...props, ...events].map((prop) => [prop, true])),
        directEventTypes: Object.fromEntries(
          events.map((event) => [topName(event), { registrationName: event }]),
        ),
      });
    },
  };
}

/** Expo's own `fetch`. */
function fetchModule({ network, inside }: Phone, SharedObject: new () => object) {
  // Holds the body as bytes, empty until the request that owns this response has its answer.
  class NativeResponse extends SharedObject {
    data = Buffer.alloc(0);
    /**
     * Hands over the whole body as one piece, so the app sees no streaming in parts.
     */
    startStreaming = () => inside(Promise.resolve(new Uint8Array(this.data)));
    text = () => inside(Promise.resolve(String(this.data)));
    cancelStreaming() {}
  }
  class NativeRequest extends SharedObject {
    /**
     * Shared by start and cancel: the network listens to it, and cancel fires it.
     */
    readonly #stop = new AbortController();
    constructor(readonly response: NativeResponse) {
      super();
    }
    start(
      url: string,
      { method, headers }: { method: string; headers: string[][] },
      body: Uint8Array | null,
    ) {
      // Called before anything is awaited, so the request is recorded as soon as start is called.
      const sent = network.ask({
        method,
        url,
        headers: Object.fromEntries(headers),
        body: body ? Buffer.from(body) : undefined,
        stop: this.#stop,
      });
      const take = async () => {
        const { status, headers: given, data } = await sent;
        this.response.data = data;
        const answer = {
          status,
          url,
          statusText: '',
          redirected: false,
          _rawHeaders: Object.entries(given),
        };
        // Runs after the body is in place, so start resolves with a response that can be read in
        // full. Configurable lets a second start on the same response define these fields again,
        // which are otherwise read-only.
        for (const [name, value] of Object.entries(answer))
          Object.defineProperty(this.response, name, { value: inside(value), configurable: true });
      };
      return inside(take());
    }
    /**
     * An arrow function, so that it keeps its request even when it is called without it.
     */
    cancel = () => this.#stop.abort();
  }
  return { NativeRequest, NativeResponse };
}

/** Folders and files, which keep nothing. */
function fileSystem({ inside }: Phone, SharedObject: new () => object) {
  // Serves as both folder and file. Nothing is written anywhere: it exists from the start, also
  // after delete, and its list is empty.
  class Entry extends SharedObject {
    readonly exists = true;
    readonly uri: string;
    constructor(...parts: (string | Entry)[]) {
      super();
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    validatePath() {}
    write() {}
    delete() {}
    listAsRecords = () => inside([]);
  }
  return { FileSystemDirectory: Entry, FileSystemFile: Entry, cacheDirectory: 'file:///cache' };
}

/** A photo as the picker hands it over. */
const photo = {
  mime: 'image/jpeg',
  size: 99_999,
  width: 1080,
  height: 1650,
  filename: 'photo.jpg',
  path: '/picked/photo.jpg',
};

/** A small store that answers at once. */
function nitroProxy({ kept }: Phone) {
  // Puts the store's id before each name, so 'theme' in the store 'default' is kept as
  // 'default/theme'. Several stores can thus share the phone's one storage without mixing, also
  // with AsyncStorage, which uses its bare keys there.
  const store = ({ id }: { id: string }) => ({
    getString: (name: string) => kept.storage.get(`${id}/${name}`),
    set: (name: string, value: string) => void kept.storage.set(`${id}/${name}`, value),
    addOnValueChangedListener: () => ({ remove() {} }),
    checkContentChanged() {},
  });
  const hybrids: Record<string, object> = {
    MMKVFactory: { initializeMMKV() {}, createMMKV: store, defaultMMKVInstanceId: 'default' },
    MMKVPlatformContext: { getBaseDirectory: () => '/', getAppGroupDirectory: () => undefined },
  };
  return {
    createHybridObject: (name: string) => hybrids[name],
    hasHybridObject: (name: string) => name in hybrids,
  };
}

/** What both platforms do alike. */
export function sharedDeeds(phone: Phone): { modules: Deeds; expo: Deeds; inCode: Deeds } {
  const { kept, network, screen } = phone;
  const { storage, secure } = kept;
  const { width, height, top, bottom } = screen.size;
  // Needs no view descriptions, only the base class for the files and for fetch, hence the empty
  // list of modules.
  const { SharedObject } = expoCore(phone, {});
  // Leads from the app's animation id to the phone's timer id, which is needed to stop it.
  const animations = new Map<number, number>();
  type Done = (answer: unknown, more?: unknown) => void;
  type Animation = { toValue?: number };
  /** Moves nothing, but ends and tells so. */
  const animated = {
    getValue: (_view: number, answer: Done) => answer(0),
    // Skips all steps between start and end and reports the target value after a short delay. An
    // animation without a target, such as one that runs out by itself, ends at 0.
    startAnimatingNode(id: number, _node: number, { toValue = 0 }: Animation, ended: Done) {
      const end = () => ended(phone.inside({ finished: true, value: toValue, offset: 0 }));
      animations.set(id, phone.later(end, 20));
    },
    stopAnimation: (id: number) => phone.cancel(animations.get(id) ?? 0),
  };

  const modules: Deeds = {
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app/main.jsbundle' }) },
    AppState: {
      // Read when asked, so the app gets the state of that moment and not the one in which the
      // modules were built.
      getConstants: () => ({ initialAppState: phone.state }),
      getCurrentAppState: (answer: Done) => answer(phone.inside({ app_state: phone.state })),
    },
    Appearance: { getColorScheme: () => 'light' },
    I18nManager: {
      getConstants: () => ({ isRTL: false, localeIdentifier: 'tr_TR' }),
    },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    Networking: { abortRequest: network.abort },
    WebSocketModule: network.sockets,
    RNCAsyncStorage: {
      // Answers in the order of the keys, with null for a missing one. The first argument is the
      // error, here null.
      multiGet: (keys: string[], answer: Done) =>
        answer(null, phone.inside(keys.map((key) => [key, storage.get(key) ?? null]))),
      multiSet: (pairs: [string, string][], answer: Done) => {
        for (const [key, value] of pairs) storage.set(key, value);
        answer(null);
      },
      multiRemove: (keys: string[], answer: Done) => {
        for (const key of keys) storage.delete(key);
        answer(null);
      },
    },
    RNCNetInfo: { getCurrentState: async () => network.state() },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: {
          insets: { top, bottom, left: 0, right: 0 },
          frame: { x: 0, y: 0, width, height },
        },
      }),
    },
    RNGestureHandlerModule: { install: () => true },
    KeyboardController: { viewPositionInWindow: give({ x: 0, y: 0, width, height: 40 }) },
    NitroModules: {
      // The proxy appears among the globals only when the app installs it, and it works on this
      // phone's kept storage.
      install: () => void Object.assign(phone.global, { NitroModulesProxy: nitroProxy(phone) }),
    },
    RNCImageCropPicker: {
      // With multiple the app gets a list, here the same photo twice; without it, a single photo
      // and no list.
      openPicker: async ({ multiple }: { multiple?: boolean }) =>
        multiple ? [photo, photo] : photo,
      openCamera: give(photo),
      openCropper: give(photo),
    },
    RNViewShot: { captureRef: give('file:///cache/shot.png') },
    FBAccessToken: {
      getCurrentAccessToken: (answer: Done) => answer(phone.inside(kept.facebook ?? null)),
    },
    FBLoginManager: {
      // Clears the kept login itself, so a later start with the same kept data is logged out of
      // Facebook too.
      logOut: () => {
        kept.facebook = undefined;
      },
    },
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [
          {
            appConfig: { name: '[DEFAULT]' },
            options: { apiKey: 'a', appId: '1:1:1', projectId: 'p', messagingSenderId: '1' },
          },
        ],
        FIREBASE_RAW_JSON: '{}',
      }),
    },
  };

  const expo: Deeds = {
    ExpoFetchModule: fetchModule(phone, SharedObject),
    FileSystem: fileSystem(phone, SharedObject),
    ExponentConstants: {
      executionEnvironment: 'bare',
      manifest: { name: 'Velvano', slug: 'velvano', version: '1.0.0', scheme: 'velvano' },
      platform: { ios: {}, android: {} },
    },
    ExpoApplication: {
      applicationId: 'com.example.velvano',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
    },
    ExpoLocalization: {
      getLocales: () => [
        { languageTag: 'tr-TR', languageCode: 'tr', regionCode: 'TR', currencyCode: 'TRY' },
      ],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/Istanbul' }],
    },
    ExpoCrypto: {
      randomUUID,
      // The hash is SHA-256 in hex whatever algorithm is named.
      digestStringAsync: async (_algorithm: string, text: string) =>
        createHash('sha256').update(text).digest('hex'),
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secure.get(key) ?? null,
      // The value comes before the key, the reverse of the map's order. Swapping them would still
      // compile, as both are strings.
      setValueWithKeyAsync: async (value: string, key: string) => void secure.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secure.delete(key),
    },
    ExpoSplashScreen: {
      // Uncovers the screen, which the splash picture hides until the app asks for this.
      hide: () => {
        screen.isCovered = false;
      },
    },
    ExpoBattery: { isSupported: true, getBatteryLevelAsync: give(0.8) },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => permission(kept.mayNotify),
      requestPermissionsAsync: async () => {
        // Says yes only if nothing has been answered before; a kept refusal stays.
        kept.mayNotify ??= true;
        return permission(kept.mayNotify);
      },
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: give('push-token') },
    ExpoNotificationsEmitter: {
      // Null tells the app that no push opened it. Otherwise the push from the start options is
      // handed over as one that was pressed, at each call anew.
      getLastNotificationResponse: () =>
        phone.options.push ? phone.press(phone.options.push) : null,
    },
    ExpoBadgeModule: { setBadgeCountAsync: give(true) },
  };

  const inCode: Deeds = {
    NativeMicrotasksCxx: {
      // Runs through the phone's guard, as the listeners of events do.
      queueMicrotask: (run: () => void) => queueMicrotask(() => phone.guard('microtask', run)),
    },
    NativeIdleCallbacksCxx: {
      // Reports 30 milliseconds left however long the work takes, so work that checks the
      // remaining time is never told to pause.
      requestIdleCallback: (run: (left: object) => void) =>
        phone.later(() => run({ didTimeout: false, timeRemaining: () => 30 }), 5),
      cancelIdleCallback: phone.cancel,
    },
    NativeDOMCxx: new Proxy(
      {},
      {
        // Answers to any function name, so none has to be listed. A name such as
        // getBoundingClientRect contains 'Rect' and gives a box of the screen's width and 40 high;
        // getParentNode matches nothing and gives null.
        get: (_, name) => () =>
          /Rect|Size|Layout|Offset|Scroll|Border/i.test(String(name))
            ? phone.inside([0, 0, width, 40])
            : null,
      },
    ),
  };
  return { modules, expo, inCode };
}
