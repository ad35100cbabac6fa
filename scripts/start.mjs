// Runs the app in a browser with the stand-in backend; with --dev, changes show at once.
import { bin, buildWeb, install, isFree, needPort, run } from './steps.mjs';

const isDevelopment = process.argv.includes('--dev');
const port = process.env.PORT || '8080';
await install();
await needPort(port, process.env.HOST);
if (!isDevelopment) await buildWeb();

let appPort = 8081;
while (isDevelopment && !(await isFree(appPort))) appPort += 1;
const backend = run(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
  isSeen: true,
  // The backend's own address has the app as it was built last.
  env: isDevelopment ? { VELVANO_APP: `http://localhost:${appPort}` } : {},
});
if (isDevelopment) {
  const api = process.env.EXPO_PUBLIC_API_URL ?? `http://127.0.0.1:${port}`;
  await run(bin('expo'), ['start', '--web', '--port', String(appPort)], {
    isSeen: true,
    env: {
      BROWSER: 'none',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_API_URL: api,
      EXPO_PUBLIC_PUSHER_HOST: api,
    },
  });
}
process.exitCode = (await backend).code;
