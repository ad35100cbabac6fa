import { createBackend } from './server';
import { seedPassword } from './world/seed';

async function start() {
  const { HOST, PORT, VELVANO_APP, VELVANO_WEB } = process.env;
  const { url } = await createBackend({
    host: HOST || '127.0.0.1',
    port: Number(PORT || 8080),
    webFolder: VELVANO_WEB || 'dist/web',
    pace: 1,
  });
  console.log(`
  Velvano is open at ${VELVANO_APP || url}

  Log in as Elif:   m1001@example.test
  or as Mehmet:     m1002@example.test
  Password of both: ${seedPassword}
`);
}

start().catch((error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE' ? 'The port is taken: set PORT to one that is free.' : error,
  );
  process.exitCode = 1;
});
