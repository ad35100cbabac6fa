// Everything that must hold; `node scripts/test.mjs browser [file …]` walks only the roads in the browser.
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { bin, buildGallery, buildWeb, findChromium, install, step } from './steps.mjs';

const [only, ...files] = process.argv.slice(2);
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

await install();
if (only !== 'browser') {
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

const chromium = await findChromium();
if (chromium) {
  const paths = files.length > 0 ? files : testsIn('tests/browser');
  await buildWeb();
  if (paths.some((path) => path.endsWith('kit.test.ts'))) await buildGallery();
  const options = { env: { CHROMIUM_PATH: chromium } };
  const args = [`--test-concurrency=${Math.min(4, availableParallelism())}`, ...nodeTests(paths)];
  count(await step('Roads in the browser', process.execPath, args, options), nodeSummary);
} else {
  console.log('Chromium is missing: install it, or name it in CHROMIUM_PATH.');
  counts.failed += 1;
}

console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exitCode = counts.failed > 0 ? 1 : 0;
