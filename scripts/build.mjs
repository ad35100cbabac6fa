// Bundles the app: node scripts/build.mjs web|android|ios …
import { bundle, install } from './steps.mjs';

await install();
for (const platform of process.argv.slice(2)) {
  const { code } = await bundle(platform);
  if (code !== 0) process.exit(1);
}
