// Runs the app in a browser with the stand-in backend; with --dev, changes show at once.
import { bin, buildWeb, install, isFree, needPort, run } from './steps.mjs';

const isDevelopment = process.argv.includes('--dev');
const port = process.env.PORT || '8080';
await install();
await needPort(port, process.env.HOST);
if (!isDevelopment) await buildWeb();

const backend = run(process.execPath, ['--import', 'tsx', 'backend/main.ts'], { isSeen: true });
if (isDevelopment) {
  const api = process.env.EXPO_PUBLIC_API_URL ?? `http://127.0.0.1:${port}`;
  let appPort = 8081;
  while (!(await isFree(appPort))) appPort += 1;
  console.log(`The app with hot reload: http://localhost:${appPort}`);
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
