import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { openElsewhere, phoneFrame } from './drawing/phoneFrame';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const packed = new Set(['.css', '.html', '.js', '.json', '.map', '.svg', '.ttf', '.txt']);

type Encoding = 'br' | 'gzip' | 'identity';

const brotli = (bytes: Buffer) =>
  promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });

const compress: Record<Encoding, (bytes: Buffer) => Promise<Buffer>> = {
  br: brotli,
  gzip: promisify(gzip),
  identity: async (bytes) => bytes,
};

function encodingFor(request: FastifyRequest, extension: string): Encoding {
  if (!packed.has(extension)) return 'identity';
  const accepted = String(request.headers['accept-encoding'] ?? '');
  if (/\bbr\b/.test(accepted)) return 'br';
  return /\bgzip\b/.test(accepted) ? 'gzip' : 'identity';
}

/**
 * On a wide window the page draws a phone with the app in it, and the rest of the page, the app's
 * script included, is left out. `?full` keeps the app as large as the window. A phone's own window
 * counts as 980 wide until the page has said otherwise, so its screen is asked too.
 */
const wideWindowScript = `<script>
if (self === top && Math.min(innerWidth, screen.width, screen.height) > 500 && !/[?&]full\\b/.test(location.search))
  document.write('<script src="/__phone.js"><\\/script><!--');
</script>`;

/** While the app is worked on, another server has it: a phone or a small window opens it there. */
const pageElsewhere = (appUrl: string) =>
  `<!doctype html><head>${wideWindowScript}<script>
${openElsewhere(appUrl, 'location.replace(address)')}
</script>`;

/** Serves the built app: its files, and its page for every address inside the app. */
export function serveApp(server: FastifyInstance, folder: string, appUrl?: string) {
  const root = resolve(folder);
  const page = join(root, 'index.html');
  const kept = new Map<string, { changedAt: number; bytes: Promise<Buffer> }>();

  const read = async (file: string) => {
    const bytes = await readFile(file);
    if (file !== page) return bytes;
    const text = bytes
      .toString()
      // The end of a comment would end what the script leaves out.
      .replace(/<!--.*?-->/gs, '')
      .replace(/<head[^>]*>/, (head) => head + wideWindowScript);
    return Buffer.from(text);
  };

  async function send(request: FastifyRequest, reply: FastifyReply, file: string) {
    const state = await stat(file).catch(() => undefined);
    if (!file.startsWith(root + sep) || !state?.isFile())
      return reply
        .code(404)
        .type('text/plain; charset=utf-8')
        .send(file === page ? 'The app is not built yet: npm run build:web' : 'No such file.');
    const extension = extname(file);
    const encoding = encodingFor(request, extension);
    const key = `${encoding} ${file}`;
    let entry = kept.get(key);
    if (entry?.changedAt !== state.mtimeMs) {
      entry = { changedAt: state.mtimeMs, bytes: read(file).then(compress[encoding]) };
      kept.set(key, entry);
    }
    // Names with a hash never get another content.
    const isForever = /[.-][0-9a-f]{32}\./.test(file);
    reply.headers({
      'Cache-Control': isForever ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(encoding !== 'identity' && { 'Content-Encoding': encoding }),
    });
    return reply.type(types[extension] ?? 'application/octet-stream').send(await entry.bytes);
  }

  server.get('/__phone.js', (_request, reply) =>
    reply
      .header('Cache-Control', 'no-cache')
      .type('text/javascript; charset=utf-8')
      .send(phoneFrame(appUrl)),
  );

  server.get('/*', async (request, reply) => {
    const path = request.url.split('?', 1)[0] ?? '/';
    if (path.startsWith('/api/') || path.startsWith('/__test/')) return reply.callNotFound();
    // The service's own pages end in ".php"; the app opens them as links.
    const isFile = /\.(?!php$)[a-z\d]{2,5}$/i.test(path);
    if (appUrl && !isFile)
      return reply.type('text/html; charset=utf-8').send(pageElsewhere(appUrl));
    return send(request, reply, isFile ? join(root, decodeURIComponent(path)) : page);
  });
}
