import type { FastifyInstance } from 'fastify';
import { type Backend, Refusal } from '../callTable';
import type { SentFile } from '../requestBody';
import { secretText, type World } from '../world/world';
import { portrait } from './portraits';
import { silhouette } from './silhouettes';

/** Keeps the photo of an upload and returns its file name. */
export function keepUpload(world: World, files: SentFile[]): string {
  const photo = files.find(({ part }) => part === 'FileData');
  if (!photo?.type.startsWith('image/'))
    throw new Refusal([
      'Lütfen bir fotoğraf seç.',
      'Please choose a photo.',
      'Bitte wählen Sie ein Foto aus.',
    ]);
  // Browsers keep pictures for a day: no later one may get the same name.
  const name = `photo-${secretText()}`;
  world.uploads.set(name, { type: photo.type, bytes: photo.bytes });
  return name;
}

/** Serves drawn portraits, the photos that members sent in, and the silhouettes of those without. */
export function servePictures(server: FastifyInstance, backend: Backend) {
  server.get<{ Params: { size: string; file: string } }>(
    '/pictures/:size/:file',
    ({ params: { size, file } }, reply) => {
      reply.header('Cache-Control', 'public, max-age=86400');
      const upload = backend.world.uploads.get(file);
      if (upload) return reply.type(upload.type).send(upload.bytes);
      const [, member, picture] = /^(\d+)-(\d+)\.svg$/.exec(file) ?? [];
      const width = Math.min(Math.max(Number(size) || 780, 16), 1_600);
      if (!member) return reply.callNotFound();
      return reply.type('image/svg+xml').send(portrait(Number(member), Number(picture), width));
    },
  );

  for (const gender of ['male', 'female'] as const) {
    let picture: Buffer | undefined;
    server.get(`/i/siluet/${gender}_anonymous_70px.png`, (_request, reply) => {
      picture ??= silhouette(gender);
      return reply.header('Cache-Control', 'public, max-age=86400').type('image/png').send(picture);
    });
  }
}
