import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import type { TestControl } from '../../src/platform/services/recorder';
import { android } from './android';
import { ios } from './ios';
import keys from './keys.json';
import { type Deeds, type Emitter, expoCore, sharedDeeds, topName } from './modules';
import { Network } from './network';
import { Screen, type View } from './screen';
import {
  type Count,
  type NativeFunction,
  type PlatformName,
  readSurface,
  refusal,
  type Surface,
} from './surface';

/** What stays on the phone when the app ends. */
export type Kept = {
  storage: Map<string, string>;
  secure: Map<string, string>;
  /** The member's answers to the system's questions. */
  mayNotify?: boolean;
  mayTrack?: boolean;
  /** Who is signed in with Facebook. */
  facebook?: object;
};

export type StartOptions = {
  platform: PlatformName;
  /** The address of the stand-in backend, which takes the places of the API and of the live channel's service. */
  backend: string;
  /** With the operator's keys: all outside services are on. */
  hasKeys?: boolean;
  kept?: Kept;
  /** What launched the app: a link, or the data of a push message that was pressed. */
  link?: string;
  push?: Record<string, unknown>;
  /** What native functions do on this phone, in place of the usual. */
  deeds?: Deeds;
  /** What outside hosts answer, by host. All others answer with an empty record. */
  web?: Record<string, unknown>;
};

type Inside = { velvanoTest: TestControl };
type Callable = Record<string, (...given: unknown[]) => void>;
export type NativeCall = { name: string; given: unknown[] };

const surfaces: Partial<Record<PlatformName, Surface>> = {};
const bundles: Record<string, vm.Script> = {};

function bundleOf(platform: PlatformName, hasKeys: boolean): vm.Script {
  const name = `${platform} ${hasKeys}`;
  if (bundles[name]) return bundles[name];
  const folder = join(process.env.VELVANO_PHONES ?? 'dist/phones', '_expo/static/js', platform);
  let text = readFileSync(join(folder, readdirSync(folder)[0] ?? ''), 'utf8');
  if (!hasKeys) for (const key of Object.values(keys)) text = text.replaceAll(`"${key}"`, '""');
  bundles[name] = new vm.Script(text, { filename: `${platform}.js` });
  return bundles[name];
}

/** What is made inside belongs to the app: there is only one `Array` on a phone. Runs in the app's own context. */
const makeInside = `(function inside(value) {
  if (value === null || typeof value !== 'object') return value;
  if (typeof value.then === 'function')
    return new Promise((resolve, reject) => value.then((it) => resolve(inside(it)), (it) => reject(inside(it))));
  if (Object.prototype.toString.call(value) === '[object Error]')
    return Object.assign(new Error(value.message), { ...value });
  if (ArrayBuffer.isView(value)) return new Uint8Array(value);
  if (Array.isArray(value)) return Array.from(value, inside);
  const parent = Object.getPrototypeOf(value);
  if (parent === null || Object.getPrototypeOf(parent) !== null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, inside(field)]));
})`;

/** What V8 has and Hermes hasn't. */
const withoutModernParts = `
  for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'FinalizationRegistry', 'console'])
    delete globalThis[name];
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'].includes(name)) delete Intl[name];
  delete Array.fromAsync;
  delete Array.prototype.toSorted;
  delete Object.groupBy;
  delete Map.groupBy;
`;

/** What a function answers that nobody has taught anything. */
const least: Partial<Record<NativeFunction['gives'], unknown>> = {
  boolean: false,
  string: '',
  number: 0,
  object: {},
  array: [],
};

/** A phone with the app on it. Its native side is pretended; no line of the app is. */
export class Phone {
  readonly platform: PlatformName;
  readonly kept: Kept;
  readonly global: Inside;
  readonly screen: Screen;
  readonly network: Network;
  readonly #system: typeof android | typeof ios;
  readonly #surface: Surface;
  /** What went wrong: a sound phone has nothing here. */
  readonly failures: string[] = [];
  /** What native functions were asked, by "Module.function". */
  readonly calls: NativeCall[] = [];
  /** The system's open alerts and sheets. */
  readonly dialogs: { text: string; buttons: string[]; press: (button: string) => void }[] = [];
  state: 'active' | 'inactive' | 'background' = 'active';
  /** How often the member left the app by the system's back button. */
  leftByBack = 0;
  isOver = false;

  readonly inside: <Value>(value: Value) => Value;
  readonly #callable: Record<string, () => Callable> = {};
  readonly #timers = new Map<number, NodeJS.Timeout>();
  #lastTimer = 0;
  /** Android's timers that are due while the app is in the background. */
  readonly #held = new Set<() => void>();
  readonly #expo: Record<string, Emitter | undefined> = {};

  constructor(readonly options: StartOptions) {
    const { platform } = options;
    this.platform = platform;
    this.kept = options.kept ?? { storage: new Map(), secure: new Map() };
    surfaces[platform] ??= readSurface(platform);
    this.#surface = surfaces[platform];
    this.#system = platform === 'ios' ? ios : android;
    const context = vm.createContext({});
    this.global = vm.runInContext('globalThis', context);
    this.inside = vm.runInContext(makeInside, context);
    this.network = new Network(this);
    this.screen = new Screen(this, this.#system.screen);
    vm.runInContext(withoutModernParts, context);
    // An iPhone runs the app a moment before it brings it to the front.
    if (platform === 'ios') {
      this.state = 'inactive';
      this.later(() => this.toFront(), 100);
    }
    this.#installEngine(context);
    this.#hearErrors();
    this.#installModules();
    const how = { rootTag: 11, initialProps: {}, fabric: true, concurrentRoot: true };
    this.guard('Start', () => {
      bundleOf(platform, options.hasKeys === true).runInContext(context);
      this.#callable.AppRegistry?.().runApplication?.('main', this.inside(how));
    });
  }

  failed(what: string, error: unknown) {
    if (this.isOver) return;
    const { stack, message } = error as Partial<Error>;
    const lines = (stack ?? message ?? String(error)).split('\n').slice(0, 8);
    const failure = `${what}: ${lines.join('\n')}`;
    if (!this.failures.includes(failure)) this.failures.push(failure);
  }

  guard<Result>(what: string, run: () => Result): Result | undefined {
    try {
      return run();
    } catch (error) {
      this.failed(what, error);
      return undefined;
    }
  }

  /** Runs something on the phone, unless the app has ended by then. */
  later = (run: () => void, wait = 0): number => {
    const id = ++this.#lastTimer;
    if (this.isOver) return id;
    const ring = () => {
      this.#timers.delete(id);
      this.guard('timer', run);
    };
    this.#timers.set(id, setTimeout(ring, wait));
    return id;
  };
  cancel = (id: number) => {
    clearTimeout(this.#timers.get(id));
    this.#timers.delete(id);
  };

  /** An event that React Native's side hears. */
  emit(event: string, body?: unknown) {
    if (this.isOver) return;
    this.guard(event, () =>
      this.#callable.RCTDeviceEventEmitter?.().emit?.(event, this.inside(body)),
    );
  }
  emitExpo(module: string, event: string, body: unknown) {
    this.guard(event, () => this.#expo[module]?.emit(event, this.inside(body)));
  }

  toBackground() {
    for (const state of this.#system.wayToBackground) this.#turn(state);
  }
  toFront() {
    this.#turn('active');
    for (const ring of [...this.#held]) ring();
  }
  #turn(state: Phone['state']) {
    this.state = state;
    this.emit('appStateDidChange', { app_state: state });
  }
  /** The system's back, on Android: an open window of the system's takes it, or else the app. */
  back() {
    const isOpen = ({ name, props }: View) => /ModalHostView/.test(name) && props.visible !== false;
    const window = this.screen.all().findLast(isOpen);
    if (window) this.screen.fire(window, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }
  openLink(url: string) {
    this.emit('url', { url });
  }
  /** A push message comes while the app runs, or the member presses one that the system shows. */
  pushArrives(data: Record<string, unknown>) {
    const notification = this.#system.push(data);
    this.emitExpo('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
    const { identifier: id } = notification.request;
    this.emitExpo('ExpoNotificationsHandlerModule', 'onHandleNotification', { id, notification });
  }
  pushIsPressed(data: Record<string, unknown>) {
    this.emitExpo('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', this.press(data));
  }
  press(data: Record<string, unknown>) {
    return {
      actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
      notification: this.#system.push(data),
    };
  }
  /** What a native function was asked so far. */
  asked = (name: string): unknown[][] =>
    this.calls
      .filter((call) => call.name === name)
      .map(({ given }) => JSON.parse(JSON.stringify(given)));

  /** The process ends. */
  end() {
    this.isOver = true;
    for (const timer of this.#timers.values()) clearTimeout(timer);
    this.network.cut();
  }

  /** The events that a view of Expo's tells. */
  hasEvent(view: string, event: string) {
    const module = this.#surface.expo[/^ViewManagerAdapter_([A-Za-z]+)/.exec(view)?.[1] ?? ''];
    return !module || module.events.some((name) => topName(name) === event);
  }

  #installEngine(context: vm.Context) {
    const rings = new Map<number, number>();
    const start =
      (repeats: boolean) =>
      (run: (...given: unknown[]) => void, wait = 0, ...given: unknown[]) => {
        const ring = () => {
          const mayRing = this.state === 'active' || this.platform === 'ios';
          if (!rings.has(id)) this.#held.delete(ring);
          else if (!mayRing) this.#held.add(ring);
          else {
            this.#held.delete(ring);
            if (repeats) rings.set(id, this.later(ring, Math.max(wait, 1)));
            else rings.delete(id);
            run(...given);
          }
        };
        const id = this.later(ring, wait);
        rings.set(id, id);
        return id;
      };
    const stop = (id: number) => {
      this.cancel(rings.get(id) ?? 0);
      rings.delete(id);
    };
    type Task = { run: ((isLate: boolean) => unknown) | null };
    const runTask = (task: Task) => {
      const { run } = task;
      task.run = null;
      const next = run?.(false);
      if (typeof next !== 'function') return;
      task.run = next as Task['run'];
      this.later(() => runTask(task));
    };
    const now = () => performance.now();
    Object.assign(this.global, {
      window: this.global,
      self: this.global,
      atob,
      btoa,
      TextEncoder: vm.runInContext(
        '(encode) => class TextEncoder { encode(text = "") { return new Uint8Array(encode(text)); } }',
        context,
      )((text: string) => Buffer.from(text)),
      setTimeout: start(false),
      setInterval: start(true),
      clearTimeout: stop,
      clearInterval: stop,
      requestAnimationFrame: (run: (time: number) => void) => this.later(() => run(now()), 16),
      cancelAnimationFrame: this.cancel,
      nativePerformanceNow: now,
      nativeLoggingHook: (text: string, level: number) => {
        if (process.env.TELL) console.error(`${['', '', 'warning', 'error'][level] ?? ''} ${text}`);
      },
      nativeRuntimeScheduler: {
        unstable_ImmediatePriority: 1,
        unstable_UserBlockingPriority: 2,
        unstable_NormalPriority: 3,
        unstable_LowPriority: 4,
        unstable_IdlePriority: 5,
        unstable_scheduleCallback: (_priority: number, run: Task['run']) => {
          const task = { run };
          this.later(() => runTask(task));
          return task;
        },
        unstable_cancelCallback: (task: Task) => {
          task.run = null;
        },
        unstable_shouldYield: () => false,
        unstable_requestPaint() {},
        unstable_now: now,
        unstable_getCurrentPriorityLevel: () => 3,
      },
      HermesInternal: {
        getRuntimeProperties: () => ({}),
        hasPromise: () => true,
        useEngineQueue: () => true,
        enablePromiseRejectionTracker() {},
      },
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, give: () => Callable) => {
        this.#callable[name] = give;
      },
      RN$handleException: (error: unknown, isFatal: boolean) => {
        this.failed(isFatal ? 'The app crashes' : 'Error', error);
        return true;
      },
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      nativeFabricUIManager: this.screen.manager,
      // Lets reanimated do without the worklets' own thread.
      jest: { fn: (run: unknown) => run },
      velvanoTest: this.inside({}),
    });
  }

  /** Crash reporters hand on later, or never, what they hear of first. */
  #hearErrors() {
    let utils: Callable;
    Object.defineProperty(this.global, 'ErrorUtils', {
      get: () => utils,
      set: (given: Callable) => {
        const { reportError, reportFatalError } = given;
        const hear = (what: string, report?: (error: unknown) => void) => (error: unknown) => {
          this.failed(what, error);
          report?.(error);
        };
        utils = Object.assign(given, {
          reportError: hear('Error', reportError),
          reportFatalError: hear('The app crashes', reportFatalError),
        });
      },
    });
  }

  #installModules() {
    const shared = sharedDeeds(this);
    const own = this.#system.deeds(this);
    const deedsOf = (name: string, usual: 'modules' | 'expo') => ({
      ...shared[usual][name],
      ...own[usual][name],
      ...this.options.deeds?.[name],
    });
    const { modules, expo, flags } = this.#surface;
    const inCode: Deeds = {
      NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
        Object.entries(flags).map(([name, value]) => [name, () => value]),
      ),
      ...shared.inCode,
    };
    const made: Record<string, object | null> = {};
    const find = (name: string) => {
      const functions = modules[name];
      made[name] ??=
        inCode[name] ??
        (functions
          ? {
              addListener() {},
              removeListeners() {},
              ...this.#module(
                name,
                functions,
                deedsOf(name, 'modules'),
                this.platform === 'android' ? 'exact' : 'any',
              ),
            }
          : null);
      return made[name];
    };
    const finder = (search: (name: string) => unknown) =>
      new Proxy({}, { get: (_, name) => (typeof name === 'string' ? search(name) : undefined) });

    const core = expoCore(this, expo);
    const findExpo = (name: string) => {
      const module = expo[name];
      if (!module) return undefined;
      const classes = module.classes.map((one) => [one, class extends core.SharedRef {}]);
      this.#expo[name] ??= Object.assign(
        new core.NativeModule(),
        { __expo_module_name__: name },
        Object.fromEntries(classes),
        this.#module(name, module.functions, deedsOf(name, 'expo'), 'most'),
      );
      return this.#expo[name];
    };
    Object.assign(this.global, {
      __turboModuleProxy: find,
      nativeModuleProxy: finder(find),
      expo: { ...core, modules: finder(findExpo) },
    });
  }

  /** A native module: it has the functions of its native half and nothing else, and refuses what that would refuse. */
  #module(
    name: string,
    functions: Record<string, NativeFunction>,
    deeds: Record<string, unknown>,
    count: Count,
  ) {
    const module: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(deeds))
      if (typeof value !== 'function' || /^[A-Z]/.test(key)) module[key] = value;
    for (const [key, { takes, gives }] of Object.entries(functions)) {
      const whole = `${name}.${key}`;
      module[key] = (...given: unknown[]) => {
        const wrong = takes && refusal(given, takes, count);
        if (wrong) {
          const error = new TypeError(`${whole} refuses: ${wrong}`);
          this.failed('Native call', error);
          if (gives === 'promise') return this.inside(Promise.reject(error));
          throw this.inside(error);
        }
        this.calls.push({ name: whole, given });
        const deed = deeds[key] as ((...given: unknown[]) => unknown) | undefined;
        if (deed) return this.inside(deed(...given));
        return gives === 'promise' ? this.inside(Promise.resolve(null)) : this.inside(least[gives]);
      };
    }
    return module;
  }
}
