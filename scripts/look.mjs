// Pictures of a screen in all its states on one sheet: `npm run look -- Message`; without a route it tells how.
import { buildWeb, findChromium, install, keepBuilds, run } from './steps.mjs';

await install();
const chromium = await findChromium();
if (!chromium) {
  console.log('Chromium is missing: install it, or name it in CHROMIUM_PATH.');
  process.exit(1);
}
await buildWeb();
const [webFolder] = keepBuilds('web');
const { code } = await run(
  process.execPath,
  ['--import', 'tsx', 'tests/browser/look.ts', ...process.argv.slice(2)],
  { isSeen: true, env: { CHROMIUM_PATH: chromium, VELVANO_WEB: webFolder } },
);
process.exitCode = code;
