import { availableParallelism, loadavg } from 'node:os';
import { type Browser, chromium, type Page } from 'playwright-core';
import type { GivenRule, LogEntry } from '../../backend/callTable';
import type { PointerKind } from '../../backend/pointers';
import { seedPassword } from '../../backend/world/seed';
import type { TestControl } from '../../src/platform/services/recorder';

export const password = seedPassword;

export type WindowOptions = {
  /** Where the app opens; a link into it. */
  path?: string;
  width?: number;
  height?: number;
  /** Which phone the browser acts as, and what outside services answer. */
  control?: TestControl;
  /** Opens the app as this member, who has logged in on the device before. */
  member?: number;
  /** Sets the page's clock, for tests that move it. */
  time?: Date;
};

/**
 * How long anything may take: a busy machine with one processor needs most of half a minute, and one that has
 * more to do than it can gets as much longer. Who walks a single road waits to see why it fails.
 */
export function patience(): number {
  const [load = 0] = loadavg();
  return (
    (process.env.VELVANO_ALONE ? 10_000 : 30_000) *
    Math.min(Math.max(load / availableParallelism(), 1), 2)
  );
}

/** Waits until a condition outside the page holds. */
export async function eventually<Value>(
  read: () => Promise<Value>,
  holds: (value: Value) => boolean,
): Promise<Value> {
  const end = Date.now() + patience();
  for (;;) {
    const value = await read();
    if (holds(value)) return value;
    if (Date.now() > end) throw new Error(`Still not so: ${JSON.stringify(value).slice(0, 2000)}`);
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}

export function startBrowser(): Promise<Browser> {
  const args = [
    '--disable-gpu',
    '--disable-quic',
    '--no-first-run',
    '--disable-background-networking',
  ];
  return chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args,
  });
}

/** The stand-in backend's control side, and calls in the name of other members. */
export function steer(url: string) {
  async function ask<Answer>(method: string, path: string, body?: unknown, jwt?: string) {
    const response = await fetch(url + path, {
      method,
      headers: {
        ...(body !== undefined && { 'Content-Type': 'application/json' }),
        ...(jwt && { Authorization: `Bearer ${jwt}` }),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return (await response.json()) as Answer;
  }
  const logIn = async (member: number) => {
    const credentials = { email: `m${member}@example.test`, password };
    const { data } = await ask<{ data: { access_token: string; jwt: string } }>(
      'POST',
      '/api/user/v10.2/login',
      credentials,
    );
    return data;
  };
  /** Calls in the name of another member: `const mehmet = await backend.as(1002); await mehmet('GET', 'me')`. */
  const as = async (member: number) => {
    const { jwt } = await logIn(member);
    return <Answer = { data: Record<string, unknown>; items: Record<string, unknown>[] }>(
      method: string,
      path: string,
      body?: unknown,
    ) => ask<Answer>(method, `/api/user/v10.2/${path}`, body, jwt);
  };
  /** Waits until the app of a member listens: what is sent earlier never comes. */
  const hears = (id: number) =>
    eventually(
      () => ask<{ is_here: boolean }>('GET', `/__test/members/${id}`),
      ({ is_here }) => is_here,
    );
  return {
    url,
    reset: () => ask('POST', '/__test/reset', {}),
    rule: (rule: GivenRule) => ask('POST', '/__test/rules', rule),
    settings: (settings: object) => ask('PATCH', '/__test/settings', settings),
    member: (id: number) => ask<Record<string, unknown>>('GET', `/__test/members/${id}`),
    hears,
    changeMember: (id: number, change: object) => ask('PATCH', `/__test/members/${id}`, change),
    event: async (userId: number, event: string, data: object) => {
      await hears(userId);
      return ask('POST', '/__test/events', { user_id: userId, event, data });
    },
    /**
     * Brings about at once what happens by itself under `npm start`: "photos_approved", "address_verified", or a
     * deed of somebody else: "visit", "like", "favorite", "wink", "message".
     */
    happen: (userId: number, what: string, more: { from_user_id?: number; text?: string } = {}) =>
      ask('POST', '/__test/happenings', { user_id: userId, what, ...more }),
    /** The requests so far whose "METHOD path" matches. */
    log: async (pattern = /./) => {
      const requests = await ask<LogEntry[]>('GET', '/__test/log');
      return requests.filter(({ method, url: path }) => pattern.test(`${method} ${path}`));
    },
    /** The opaque text that allows a member something with another one, as the server would hand it out. */
    pointer: async (kind: PointerKind, member: number, other: number) => {
      const path = `/__test/members/${member}/pointers/${kind}/${other}`;
      return (await ask<{ pointer: string }>('GET', path)).pointer;
    },
    logIn,
    as,
    /** Lets a member write to Elif. */
    writer: async (member: number) => {
      const call = await as(member);
      const thread = 'me/conversations/1001';
      const { data } = await call<{ data: { pointers: object } }>('GET', thread);
      return {
        write: (message_text: string, quote = '') =>
          call('POST', thread, { message_text, quote, ...data.pointers }),
        type: async () => {
          await hears(1001);
          return call('PUT', `${thread}/is_typing`);
        },
      };
    },
  };
}
export type Steering = ReturnType<typeof steer>;

/** A window of its own, as on a phone of its own. */
export async function openWindow(
  browser: Browser,
  backend: Steering,
  { path = '/', width = 360, height = 740, control = {}, member, time }: WindowOptions = {},
): Promise<Page> {
  const login = member === undefined ? undefined : await backend.logIn(member);
  const context = await browser.newContext({
    viewport: { width, height },
    isMobile: width < 500,
    locale: 'tr-TR',
    hasTouch: true,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(patience());
  page.on('pageerror', ({ stack, message }) => console.error(`In the page: ${stack ?? message}`));
  if (time) await page.clock.install({ time });
  // What a test runs in the page was compiled to call this for every function that it names.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(
    ([testControl, accessToken]) => {
      globalThis.velvanoTest = testControl;
      // The way to the backend stands also where the machine has no network.
      Object.defineProperty(navigator, 'onLine', { value: true, configurable: true });
      // Only at first: a reload finds what the app has kept.
      if (accessToken && !sessionStorage.getItem('opened'))
        sessionStorage.setItem('authAccessToken', accessToken);
      sessionStorage.setItem('opened', 'yes');
    },
    [control, login?.access_token] as const,
  );
  await page.goto(backend.url + path);
  return page;
}

/** The routes that a navigation names, from the outermost to the innermost. */
function routesIn(name: string, params: Record<string, unknown>): string[] {
  const { screen, params: inner = {} } = params;
  return typeof screen === 'string' ? [name, ...routesIn(screen, inner as typeof params)] : [name];
}

/**
 * Opens any route by the app's own function, also one that no button leads to yet, as soon as the app has
 * started: `openRoute(page, 'App', { screen: 'Visits', params: { tab: 'byMe' } })`.
 */
export async function openRoute(page: Page, name: string, params: Record<string, unknown> = {}) {
  await page.waitForFunction(([route, wish]) => globalThis.velvanoTest?.openRoute?.(route, wish), [
    name,
    params,
  ] as const);
  const wanted = routesIn(name, params);
  const isThere = (routes: string[]) =>
    routes.includes(globalThis.velvanoTest?.currentRoute?.() ?? '');
  await page.waitForFunction(isThere, wanted, { timeout: patience() / 3 }).catch(() => {
    throw new Error(`This route didn't open, or closed at once: ${wanted.join('/')}`);
  });
  // A page that still glides in takes no touches.
  await page.waitForFunction(() =>
    document.getAnimations().every(({ effect }) => {
      const frames = effect instanceof KeyframeEffect ? effect.getKeyframes() : [];
      return frames.every(({ pointerEvents }) => pointerEvents !== 'none');
    }),
  );
}
