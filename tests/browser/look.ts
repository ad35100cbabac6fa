/*
 * Draws one screen of the app in several states and puts the pictures on a single sheet. `main`
 * first looks at the screen as it usually is in two languages, and learns from the backend's log
 * which calls it made. Those calls, or the ones given on the command line, are then held up,
 * emptied and failed in further looks. A look has a backend of its own, so looks can run side by
 * side without sharing rules or the member's language. The pages behind the screen must have come
 * to rest before the log is measured and rules are set, or their calls would be mixed up with the
 * screen's.
 */
import { parseArgs } from 'node:util';
import type { Browser } from 'playwright-core';
import type { GivenRule, LogEntry } from '../../backend/callTable';
import type { PointerKind } from '../../backend/pointers';
import { createBackend } from '../../backend/server';
import { isInside } from './doors';
import { type Picture, putOnSheet, standsStill } from './pictures';
import { openRoute, openWindow, type Steering, startBrowser, steer } from './windows';

const usage = `npm run look -- <route> [parameters] [options]

  npm run look -- Message
  npm run look -- Message '{"tab":"sent"}'
  npm run look -- User/Detail '{"userId":1002,"getProfilePointer":"get_profile:1002"}'
  npm run look -- ForgetPassword --guest

Draws the screen in German at 360 x 740 and in Turkish at 430 x 932, then loading, empty and failed, on one
sheet in test-results. A text like "get_profile:1002" becomes the pointer that the server would hand out.

  --member 1001      who is logged in
  --guest            nobody is: the route is one from before the login
  --press a,b        test IDs to press one after the other once the screen stands
  --height 2000      a taller window, to see a long page whole
  --calls "GET me/visits, GET me/winks"
                     the calls to hold up, empty and fail; usually all that the screen makes by itself
  --quick            only the screen as it usually is
  --name visits      the name of the sheet
`;

/**
 * `parseArgs` throws on an unknown option or a missing value. The message is then printed with the
 * usage, and the process ends before a browser is started.
 */
function readCommand() {
  try {
    return parseArgs({
      allowPositionals: true,
      options: {
        member: { type: 'string', default: '1001' },
        guest: { type: 'boolean', default: false },
        press: { type: 'string', default: '' },
        height: { type: 'string' },
        calls: { type: 'string' },
        quick: { type: 'boolean', default: false },
        name: { type: 'string' },
      },
    });
  } catch (error) {
    console.error(`${(error as Error).message}\n\n${usage}`);
    process.exit(1);
  }
}
const { values, positionals } = readCommand();
const [route = '', parameters = '{}'] = positionals;
const member = Number(values.member);

type Params = Record<string, unknown>;
type Call = Pick<GivenRule, 'method' | 'path'>;
type State = {
  title: string;
  width: number;
  height: number;
  language: string;
  /** How the screen's calls are answered, when not as always. */
  answer?: Partial<GivenRule>;
};

/**
 * A given height replaces both usual ones, while the widths stay as they are.
 */
const height = values.height === undefined ? undefined : Number(values.height);
const small = { width: 360, height: height ?? 740, language: 'german' };
const large = { width: 430, height: height ?? 932, language: 'turkish' };
const usualStates: State[] = [
  { title: 'German', ...small },
  { title: 'Turkish', ...large },
];
/**
 * The delay is ten minutes, meant to outlast the taking of the picture.
 */
const otherStates: State[] = [
  { title: 'Loading', ...small, answer: { delay_ms: 600_000 } },
  { title: 'Empty', ...small, answer: { empty: true } },
  { title: 'Failed', ...small, answer: { reply: { status: 500, body: {} } } },
];

/** `User/Detail` with its parameters, as the stacks want it. */
function nested([name = '', ...inner]: string[], params: Params): [string, Params] {
  // Works from the outside in: App, User, Detail with `{ userId: 1002 }` becomes App with `{
  // screen: 'User', params: { screen: 'Detail', params: { userId: 1002 } } }`.
  if (inner.length === 0) return [name, params];
  const [screen, innerParams] = nested(inner, params);
  return [name, { screen, params: innerParams }];
}

/** The parameters with real pointers in the place of texts like "get_profile:1002". */
async function withPointers(backend: Steering, params: Params): Promise<Params> {
  const entries = Object.entries(params).map(async ([name, value]) => {
    // The whole text must have the form, so "get_profile:1002" gives a kind and a number. A plain
    // 1002 does not match and keeps its type, and so does a text with anything around the pair.
    const [, kind, other] = /^([a-z_]+):(\d+)$/.exec(String(value)) ?? [];
    if (!kind) return [name, value];
    return [name, await backend.pointer(kind as PointerKind, member, Number(other))];
  });
  return Object.fromEntries(await Promise.all(entries));
}

/**
 * Calls whose path ends like this are not counted as the screen's own, so they are not held up or
 * failed unless they are named with `--calls`.
 */
const inTheBackground = /\/(counts|available-boosts-superlikes|check_dev_status|session)$/;

/** What the screen asked the server for by itself. Pointers differ from backend to backend. */
function callsOf(log: LogEntry[]): Call[] {
  const calls = log
    .filter(({ method }) => method === 'GET')
    .map(({ method, url }) => ({ method, path: url.split('?', 1)[0] ?? '' }))
    .filter(({ path }) => !inTheBackground.test(path))
    .map(({ method, path }) => ({ method, path: path.replace(/[^/]*%[^/]*/g, '*') }));
  // Keyed by method and path, so a call made twice is listed once, at the place where it first
  // came.
  return [...new Map(calls.map((call) => [`${call.method} ${call.path}`, call])).values()];
}

/** Opens the screen with a backend of its own, and takes its picture in this state. */
async function look(browser: Browser, state: State, calls: Call[] = []) {
  // Closed in `finally`, so a look that fails does not leave its server running.
  const server = await createBackend({ webFolder: process.env.VELVANO_WEB });
  try {
    return await lookWith(steer(server.url), browser, state, calls);
  } finally {
    await server.close();
  }
}

async function lookWith(backend: Steering, browser: Browser, state: State, calls: Call[]) {
  // The language is set before the window opens, so the app starts in it.
  await backend.changeMember(member, { language: state.language });
  const page = await openWindow(browser, backend, {
    ...state,
    member: values.guest ? undefined : member,
  });
  // After login the screens lie within App, so `User/Detail` becomes App, User, Detail. A guest's
  // route is taken as it stands.
  const path = values.guest ? route.split('/') : ['App', ...route.split('/')];
  const [name, params] = nested(path, await withPointers(backend, JSON.parse(parameters)));
  // The page behind the wanted one has made its own calls by then.
  await page.waitForFunction(() => globalThis.velvanoTest?.openRoute !== undefined);
  if (!values.guest) await isInside(page);
  await standsStill(page, backend);
  // Marks the place in the log where the screen's own calls begin; what came earlier is cut off at
  // the end.
  const { length } = await backend.log();
  // Set this late, the rules leave the start of the app alone. In the usual looks there are no
  // calls, and so no rules.
  for (const call of calls) await backend.rule({ ...call, ...state.answer, times: 0 });

  // Calls that are held up do not finish while the picture is taken, so `standsStill` is told
  // about it.
  const isHeldUp = state.title === 'Loading';
  await openRoute(page, name, params);
  await standsStill(page, backend, isHeldUp);
  // Splitting an empty text gives one empty entry, which the filter drops, so without `--press`
  // nothing is tapped.
  for (const testId of values.press.split(',').filter(Boolean)) {
    await page.getByTestId(testId).filter({ visible: true }).first().click();
    await standsStill(page, backend, isHeldUp);
  }
  const pictures: Picture[] = [];
  const take = async (title: string) =>
    pictures.push({ title, width: state.width, image: await page.screenshot() });
  await take(state.title);
  const alert = page.getByRole('alertdialog');
  if (state.title === 'Failed' && (await alert.count()) > 0) {
    // Every failed call may bring its own.
    for (let left = calls.length; left > 0 && (await alert.count()) > 0; left -= 1) {
      await page.keyboard.press('Escape');
      await standsStill(page, backend);
    }
    await take('Failed, its alert closed');
  }
  return { pictures, calls: callsOf((await backend.log()).slice(length)) };
}

async function main() {
  if (!route) {
    console.log(usage);
    return;
  }
  const browser = await startBrowser();
  try {
    // `Promise.all` keeps the order of the states, so `usual[0]` below is the German look,
    // whichever finishes first.
    const usual = await Promise.all(usualStates.map((state) => look(browser, state)));
    const calls = values.calls ? givenCalls(values.calls) : (usual[0]?.calls ?? []);
    // These have to wait for the usual looks, whose calls they change. Without calls there is
    // nothing to hold up, and the sheet shows the usual states alone.
    const others = await Promise.all(
      calls.length > 0 && !values.quick
        ? otherStates.map((state) => look(browser, state, calls))
        : [],
    );
    const pictures = [...usual, ...others].flatMap((seen) => seen.pictures);
    // Anything but letters, digits and underscores becomes a dash: `User/Detail` is saved as
    // `look-User-Detail.png`.
    const sheet = `look-${values.name ?? route.replace(/\W+/g, '-')}.png`;
    console.log(await putOnSheet(browser, pictures, sheet));
    const asked = calls.map(({ method, path }) => `${method} ${path}`).join(', ');
    console.log(asked ? `The screen's calls: ${asked}` : 'The screen asks the server for nothing.');
  } finally {
    await browser.close();
  }
}

/**
 * "GET me/visits, GET me/winks" gives two calls. The blank after the comma is trimmed, or it would
 * be taken for an empty method.
 */
const givenCalls = (text: string): Call[] =>
  text.split(',').map((call) => {
    const [method = '', path = ''] = call.trim().split(' ');
    return { method, path };
  });

main().catch((error: Error) => {
  console.error(error.message);
  // Sets the code without ending the process at once, so output still under way can be written.
  process.exitCode = 1;
});
