import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, test } from 'node:test';
import {
  type Browser,
  type BrowserContext,
  chromium,
  type Page,
  type Response,
} from 'playwright-core';
import type { GivenRule, LogEntry } from '../../backend/callTable';
import { createBackend } from '../../backend/server';
import { seedPassword } from '../../backend/world/seed';
import type { TestControl } from '../../src/platform/services/recorder';

let webFolder = process.env.VELVANO_WEB ?? 'dist/web';
/** Walks the roads of a test file through the gallery page instead of the app. */
export const walkThroughGallery = () => {
  webFolder = process.env.VELVANO_GALLERY ?? 'dist/gallery';
};
const picturesFolder = 'test-results';
export const password = seedPassword;

type WindowOptions = {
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

/** How long anything may take: a busy machine with one processor needs most of it. */
const patience = 30_000;

const started: { browser?: Promise<Browser>; backend?: ReturnType<typeof createBackend> } = {};

after(async () => {
  await (await started.browser)?.close();
  await (await started.backend)?.close();
});

function startBrowser(): Promise<Browser> {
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
function steer(url: string) {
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
  return {
    url,
    reset: () => ask('POST', '/__test/reset', {}),
    rule: (rule: GivenRule) => ask('POST', '/__test/rules', rule),
    settings: (settings: object) => ask('PATCH', '/__test/settings', settings),
    member: (id: number) => ask<Record<string, unknown>>('GET', `/__test/members/${id}`),
    /** Waits until the app of a member listens to what happens. */
    hears: (id: number) =>
      eventually(
        () => ask<{ is_here: boolean }>('GET', `/__test/members/${id}`),
        ({ is_here }) => is_here,
      ),
    changeMember: (id: number, change: object) => ask('PATCH', `/__test/members/${id}`, change),
    event: (userId: number, event: string, data: object) =>
      ask('POST', '/__test/events', { user_id: userId, event, data }),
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
        type: () => call('PUT', `${thread}/is_typing`),
      };
    },
  };
}
export type Steering = ReturnType<typeof steer>;

async function openWindow(
  context: BrowserContext,
  backend: Steering,
  { path = '/', control = {}, member, time }: WindowOptions,
): Promise<Page> {
  const login = member === undefined ? undefined : await backend.logIn(member);
  const page = await context.newPage();
  page.setDefaultTimeout(patience);
  if (time) await page.clock.install({ time });
  await page.addInitScript(
    ([testControl, accessToken]) => {
      globalThis.velvanoTest = testControl;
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

export type Walk = {
  backend: Steering;
  /** A window of its own, as on a phone of its own; 360 x 740 unless told otherwise. */
  open: (options?: WindowOptions) => Promise<Page>;
};

/**
 * One road through the app, as a member walks it: a fresh backend state, fresh windows, and a picture of
 * each window when it fails.
 */
export function road(name: string, walk: (walk: Walk) => Promise<void>): void {
  test(name, { timeout: 8 * patience }, async () => {
    started.browser ??= startBrowser();
    started.backend ??= createBackend({ webFolder });
    const [browser, { url }] = await Promise.all([started.browser, started.backend]);
    const backend = steer(url);
    await backend.reset();
    const contexts: BrowserContext[] = [];
    const open = async (options: WindowOptions = {}) => {
      const { width = 360, height = 740 } = options;
      const context = await browser.newContext({
        viewport: { width, height },
        isMobile: width < 500,
        locale: 'tr-TR',
        hasTouch: true,
      });
      contexts.push(context);
      return openWindow(context, backend, options);
    };
    try {
      await walk({ backend, open });
    } catch (error) {
      mkdirSync(picturesFolder, { recursive: true });
      const file = name.replace(/[^\p{L}\p{N}]+/gu, '-').slice(0, 80);
      for (const [index, page] of contexts.flatMap((context) => context.pages()).entries()) {
        const path = join(picturesFolder, `${file}-${index + 1}.png`);
        await page.screenshot({ path }).catch(() => {});
      }
      throw error;
    } finally {
      await Promise.all(contexts.map((context) => context.close()));
    }
  });
}

/** What the app's outside services were asked so far, by "service.call". */
export const askedOutside = (page: Page, call: string) =>
  page.evaluate(
    (wanted) =>
      (globalThis.velvanoTest?.asked ?? [])
        .filter((asked) => asked.call === wanted)
        .map(({ details }) => details),
    call,
  );

/** Waits until the page has dealt with an answer that is to change nothing in it. */
export async function takenIn(page: Page, answer: Promise<Response>) {
  await (await answer).finished();
  await page.evaluate(
    () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))),
  );
}

/** Waits until a condition outside the page holds. */
export async function eventually<Value>(
  read: () => Promise<Value>,
  holds: (value: Value) => boolean,
): Promise<Value> {
  const end = Date.now() + patience;
  for (;;) {
    const value = await read();
    if (holds(value)) return value;
    if (Date.now() > end) throw new Error(`Still not so: ${JSON.stringify(value).slice(0, 2000)}`);
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}
