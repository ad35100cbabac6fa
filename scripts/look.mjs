// Pictures of a screen in all its states on one sheet: `npm run look -- Message`; without a route it tells how.
import { buildWeb, findChromium, install, run } from './steps.mjs';

await install();
const chromium = await findChromium();
if (!chromium) {
  console.log('Chromium is missing: install it, or name it in CHROMIUM_PATH.');
  process.exit(1);
}
await buildWeb();
const { code } = await run(
  process.execPath,
  ['--import', 'tsx', 'tests/browser/look.ts', ...process.argv.slice(2)],
  { isSeen: true, env: { CHROMIUM_PATH: chromium } },
);
process.exitCode = code;
