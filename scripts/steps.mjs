import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const expoSettings = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const running = new Set();
// Whoever ends this command ends what it has started.
process.on('exit', () => {
  for (const child of running) child.kill();
});
for (const signal of ['SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));

/** Runs a command. Its output is kept back and shown only when it fails, unless it is to be seen. */
export function run(command, args, { env = {}, isSeen = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: ['ignore', isSeen ? 'inherit' : 'pipe', isSeen ? 'inherit' : 'pipe'],
    });
    running.add(child);
    let output = '';
    const keep = (data) => {
      output += data;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code) => {
      running.delete(child);
      resolve({ code: code ?? 1, output });
    });
  });
}

/** Ends the command with a sentence that helps. */
function giveUp(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Says what is going on in one line, and all about it when it goes wrong: in a sentence, if `explain` has one. */
export async function step(name, command, args, { explain = () => undefined, ...options } = {}) {
  const start = Date.now();
  process.stdout.write(`${name} … `);
  const result = await run(command, args, options);
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(result.code === 0 ? `done in ${seconds} s` : 'failed');
  if (result.code !== 0) console.log(explain(result.output) ?? result.output);
  return result;
}

export const bin = (name) => join(root, 'node_modules', '.bin', name);

const readJson = (path) => JSON.parse(readFileSync(join(root, path), 'utf8'));

/** Whether every package that the lock file needs is there in its version. */
function isInstalled() {
  const record = 'node_modules/.package-lock.json';
  if (!existsSync(join(root, record))) return false;
  const installed = readJson(record).packages;
  return Object.entries(readJson('package-lock.json').packages).every(
    ([path, { version, optional, peer }]) =>
      path === '' || optional || peer || installed[path]?.version === version,
  );
}

const noNetwork =
  /\b(ENOTFOUND|EAI_AGAIN|ENETUNREACH|ECONNREFUSED|ECONNRESET|ETIMEDOUT|ENOTCACHED)\b/;
const offline = "The packages can't be downloaded: npm's registry can't be reached from here.";

/** Installs the packages of the lock file, if they aren't there yet. */
export async function install() {
  const wanted = readJson('package.json').engines.node;
  const [major, minor] = process.versions.node.split('.').map(Number);
  const [oldest, oldestMinor] = wanted.match(/\d+/g).map(Number);
  if (major < oldest || (major === oldest && minor < oldestMinor))
    giveUp(`Node ${process.versions.node} is too old: Velvano needs ${wanted}.`);
  if (isInstalled()) return;
  // npm by itself would try for many minutes. What it has kept may do without a network.
  const ping = await run('npm', ['ping', '--fetch-retries=0', '--fetch-timeout=15000']);
  const isOffline = ping.code !== 0 && noNetwork.test(ping.output);
  const args = ['ci', '--no-progress', ...(isOffline ? ['--offline'] : [])];
  const { code } = await step('Installing packages', 'npm', args, {
    explain: (output) => (isOffline || noNetwork.test(output) ? offline : undefined),
  });
  if (code !== 0) process.exit(1);
}

export const isFree = (port, host = '127.0.0.1') =>
  new Promise((resolve) => {
    const server = createServer().once('error', ({ code }) => resolve(code !== 'EADDRINUSE'));
    server.listen(port, host, () => server.close(() => resolve(true)));
  });

/** Ends the command if something listens at its port already. */
export async function needPort(port, host) {
  if (await isFree(port, host)) return;
  const url = `http://127.0.0.1:${port}`;
  const isVelvano = await fetch(`${url}/__phone.js`).then(
    ({ ok }) => ok,
    () => false,
  );
  giveUp(
    isVelvano
      ? `Another copy of Velvano is running at ${url}: use or end that one, or set PORT to a free port.`
      : `Port ${port} is taken by another program: end that one, or set PORT to a free port.`,
  );
}

/** A fingerprint of everything that the built app is made from. */
function sources(env) {
  const files = [
    ...readdirSync(root).filter((name) => /\.(js|json|ts)$/.test(name)),
    ...['src', 'public'].flatMap((folder) =>
      readdirSync(join(root, folder), { recursive: true }).map((name) => join(folder, name)),
    ),
  ];
  const hash = createHash('sha256');
  for (const file of files.sort()) {
    const path = join(root, file);
    if (statSync(path).isFile()) hash.update(file).update(readFileSync(path));
  }
  for (const [name, value] of Object.entries({ ...process.env, ...env }).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex');
}

/**
 * Builds what `folder` is to hold, if anything has changed since it was built last. The new build takes the old
 * one's place when it is whole, so that several commands may build at once.
 */
async function buildChanged(name, folder, env = {}, exportArgs = ['--platform', 'web']) {
  const built = join(root, 'dist', folder);
  const stamp = join(built, '.sources');
  const wanted = sources(env);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  const fresh = `${folder}-${process.pid}`;
  const { code } = await exportApp(name, fresh, exportArgs, env);
  if (code !== 0) process.exit(1);
  writeFileSync(join(root, 'dist', fresh, '.sources'), wanted);
  rmSync(built, { recursive: true, force: true });
  renameSync(join(root, 'dist', fresh), built);
}
export const buildWeb = () => buildChanged('Building the app for the browser', 'web');
export const buildGallery = () =>
  buildChanged('Building the gallery page', 'gallery', { EXPO_PUBLIC_GALLERY: '1' });

/** Both phones' bundles for tests: in plain JavaScript, which Node can run, and with all outside services on. */
export const buildPretendPhones = () =>
  buildChanged(
    'Bundling for the pretend phone',
    'phones',
    { ...readJson('tests/phone/keys.json'), VELVANO_PRETENDS: '1' },
    ['--platform', 'ios', '--platform', 'android', '--no-bytecode', '--no-minify'],
  );

const exportApp = (name, folder, args, env = {}) =>
  step(name, bin('expo'), ['export', ...args, '--output-dir', join('dist', folder)], {
    env: { ...expoSettings, ...env },
  });
export const bundle = (platform) =>
  exportApp(`Bundling for ${platform}`, platform, ['--platform', platform]);

/** Copies of what is built, for this command alone: they stay when another one builds again. */
export function keepBuilds(...folders) {
  const kept = mkdtempSync(join(tmpdir(), 'velvano-'));
  process.on('exit', () => rmSync(kept, { recursive: true, force: true }));
  process.once('SIGINT', () => process.exit(130));
  return folders.map((folder) => {
    const copy = join(kept, folder);
    cpSync(join(root, 'dist', folder), copy, { recursive: true });
    return copy;
  });
}

/** The browser that the tests drive: the one in CHROMIUM_PATH or on the PATH, else Debian's, if it can be had. */
export async function findChromium() {
  const onPath = () =>
    ['chromium', 'chromium-browser', 'google-chrome']
      .flatMap((name) => (process.env.PATH ?? '').split(':').map((folder) => join(folder, name)))
      .find(existsSync);
  const found = process.env.CHROMIUM_PATH ?? onPath();
  if (found) return found;
  if (existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    await step('Installing Chromium', 'sh', [
      '-c',
      'apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y chromium',
    ]);
  }
  return onPath();
}
