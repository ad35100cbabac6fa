// Everything that must hold. `npm run test:browser -- chat "nothing typed"` walks only the roads of a file, only
// those whose names hold a text, or, without either, all of them; `npm run test:phone` does so on the pretend phone.
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { basename } from 'node:path';
import {
  bin,
  buildGallery,
  buildPretendPhones,
  buildWeb,
  findChromium,
  install,
  keepBuilds,
  step,
} from './steps.mjs';

const [only, ...wishes] = process.argv.slice(2);
const counts = { passed: 0, failed: 0 };

/** Adds up what a runner's summary says; a runner that says nothing has failed. */
function count({ code, output }, patterns) {
  const [passed, failed] = patterns.map((pattern) => Number(output.match(pattern)?.[1] ?? 0));
  counts.passed += passed;
  counts.failed += failed || (code === 0 && passed > 0 ? 0 : 1);
}
const jestSummary = [/^Tests:.*?(\d+) passed/m, /^Tests:.*?(\d+) failed/m];
const nodeSummary = [/ℹ pass (\d+)/, /ℹ fail (\d+)/];
const nodeTests = (paths) => ['--import', 'tsx', '--test', '--test-reporter=spec', ...paths];
const testsIn = (folder) =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => `${folder}/${name}`);

const asPattern = (text) => text.replace(/[^\p{L}\p{N} ]/gu, '\\$&');
/** More failures than this are no accident. */
const fewRoads = 4;
const failedRoads = (output) => {
  const [, summary = ''] = output.split('✖ failing tests:');
  return [...summary.matchAll(/^✖ (.+) \([\d.]+ms\)$/gm)].map(([, name]) => name);
};

/** The test files of a folder that the command asks for, and the texts that it wants in the tests' names. */
function chosenIn(folder) {
  const all = testsIn(folder);
  const isOf = (path) => (wish) => [path, basename(path, '.test.ts')].includes(wish);
  const wanted = all.filter((path) => wishes.some(isOf(path)));
  const texts = wishes.filter((wish) => !all.some((path) => isOf(path)(wish)));
  return { paths: wanted.length > 0 ? wanted : all, texts };
}
const named = (patterns) => patterns.map((pattern) => `--test-name-pattern=/${pattern}/i`);

async function walkOnPhones() {
  const { paths, texts } = chosenIn('tests/phone');
  await buildPretendPhones();
  const [phones] = keepBuilds('phones');
  const args = [...named(texts.map(asPattern)), ...nodeTests(paths)];
  const result = await step('Walks on the pretend phone', process.execPath, args, {
    env: { VELVANO_PHONES: phones },
    // Of the way to the fault only what lies in the app and in the walk.
    explain: (output) =>
      output
        .split('✖ failing tests:\n')[1]
        ?.replace(/^ +at .*(node:|\/tests\/phone\/\w+\.ts).*\n/gm, ''),
  });
  count(result, nodeSummary);
}

async function walkRoads() {
  const { paths, texts } = chosenIn('tests/browser');
  await buildWeb();
  const needsGallery = paths.some((path) => path.endsWith('kit.test.ts'));
  if (needsGallery) await buildGallery();
  const [web, gallery] = keepBuilds('web', ...(needsGallery ? ['gallery'] : []));
  const walk = (title, patterns, atOnce) =>
    step(
      title,
      process.execPath,
      [`--test-concurrency=${atOnce}`, ...named(patterns), ...nodeTests(paths)],
      {
        env: {
          CHROMIUM_PATH: chromium,
          VELVANO_WEB: web,
          VELVANO_GALLERY: gallery,
          ...(texts.length > 0 && { VELVANO_ALONE: '1' }),
        },
      },
    );
  const atOnce = Math.min(6, availableParallelism());
  const result = await walk('Roads in the browser', texts.map(asPattern), atOnce);
  if (texts.length > 0 && /ℹ pass 0\nℹ fail 0/.test(result.output))
    console.log(`No road has this in its name: ${texts.join(', ')}`);

  const [passed, failures] = nodeSummary.map((pattern) =>
    Number(result.output.match(pattern)?.[1]),
  );
  const failed = failedRoads(result.output);
  // The roads of a single file were walked one after the other already.
  const isWorthATry =
    texts.length === 0 && paths.length > 1 && failures > 0 && failures <= fewRoads;
  if (!isWorthATry || failed.length !== failures) {
    count(result, nodeSummary);
    return;
  }
  // Four roads at once may be more than a machine can do: a fault shows when a road is walked alone, too.
  const patterns = failed.map((name) => `^${asPattern(name)}$`);
  const again = await walk('The roads that failed, one by one', patterns, 1);
  counts.passed += passed;
  count(again, nodeSummary);
  if (again.code === 0) console.log(`Passed only alone: ${failed.join('; ')}`);
}

await install();
if (!only) {
  const checks = [
    await step('Format and lint', bin('biome'), ['check', '--error-on-warnings']),
    await step('Types', bin('tsc'), ['--noEmit']),
  ];
  counts.failed += checks.filter(({ code }) => code !== 0).length;
  count(await step('Unit and component tests', bin('jest'), []), jestSummary);
  count(
    await step('Backend tests', process.execPath, nodeTests(testsIn('backend/tests'))),
    nodeSummary,
  );
}

if (only !== 'browser') await walkOnPhones();

const chromium = only !== 'phone' && (await findChromium());
if (chromium) await walkRoads();
else if (only !== 'phone') {
  console.log('Chromium is missing: install it, or name it in CHROMIUM_PATH.');
  counts.failed += 1;
}

console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exitCode = counts.failed > 0 ? 1 : 0;
