import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import fastify from 'fastify';
import { serveApp } from './app';
import { addLikes } from './calls/encounters/likes';
import { addLists } from './calls/encounters/lists';
import { addSearch } from './calls/encounters/search';
import { addSwipes } from './calls/encounters/swipes';
import { addAccount } from './calls/entry/account';
import { addEntry } from './calls/entry/entry';
import { addPasswords } from './calls/entry/passwords';
import { addRegistration } from './calls/entry/registration';
import { addMessages } from './calls/messages';
import { addCounts } from './calls/news/counts';
import { addFeed } from './calls/news/feed';
import { addLogs } from './calls/news/logs';
import { addNotifications } from './calls/news/notifications';
import { addPopups } from './calls/news/popups';
import { serveInstagramPage } from './calls/profile/instagram';
import { addNetworks } from './calls/profile/networks';
import { addOwnProfile } from './calls/profile/ownProfile';
import { addPhotos } from './calls/profile/photos';
import { addProfiles } from './calls/profile/profiles';
import { answerCall, type Backend, Calls } from './callTable';
import { addControl } from './control';
import { servePictures } from './drawing/pictures';
import { openLiveChannel } from './live';
import { readBody } from './requestBody';
import { passTime } from './world/life/evening';
import { createWorld } from './world/seed';
import { type Surroundings, stillness } from './world/world';

export type BackendOptions = {
  host?: string;
  /** 0 = any that is free. */
  port?: number;
  /** Folder of the built app. */
  webFolder?: string;
  /** Where the app is instead, while it is worked on. */
  appUrl?: string;
  /**
   * How fast things happen by themselves: 1 as in life, 0 never. In a lively backend mails show on the console.
   */
  pace?: number;
};

const liveliness = (pace: number): Pick<Surroundings, 'later' | 'mail'> => ({
  later: (seconds, happen) => setTimeout(happen, (1_000 * seconds) / pace).unref(),
  mail: ({ email, phone }, link) => console.log(`  Mail to ${email || phone}: ${link}\n`),
});

/** Starts a backend of its own: any number can run side by side. */
export async function createBackend({
  host = '127.0.0.1',
  port = 0,
  webFolder = 'dist/web',
  appUrl,
  pace = 0,
}: BackendOptions = {}) {
  const server = fastify({
    forceCloseConnections: true,
    routerOptions: { maxParamLength: 2_000 },
    // Reached by addresses that can't be decoded: nothing stands there.
    frameworkErrors: (_error, request, reply) => {
      reply.header('Access-Control-Allow-Origin', '*');
      return answerCall(backend, request, reply);
    },
  });
  const live = openLiveChannel(server.server);
  const newWorld = () =>
    createWorld({
      ...stillness,
      publish: live.publish,
      isHere: ({ channel }) => live.isHeard(channel),
      ...(pace > 0 && liveliness(pace)),
    });
  const backend: Backend = {
    world: newWorld(),
    outcomes: new Map(),
    rules: [],
    log: [],
    lastLogNumber: 0,
    publish: live.publish,
  };

  server.removeAllContentTypeParsers();
  server.addContentTypeParser('*', readBody);

  server.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*');
    if (request.method !== 'OPTIONS') return;
    reply.headers({
      'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
      'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
    });
    return reply.code(204).send();
  });

  // A long conversation is some hundred kilobytes, which a phone on the move would have to wait for.
  server.addHook('onSend', async (request, reply, payload) => {
    const accepted = String(request.headers['accept-encoding'] ?? '');
    if (typeof payload !== 'string' || payload.length < 1_000 || !/\bgzip\b/.test(accepted))
      return payload;
    reply.headers({ 'Content-Encoding': 'gzip', Vary: 'Accept-Encoding' });
    return promisify(gzip)(payload);
  });

  const calls = new Calls(server, backend);
  const areas = [
    addEntry,
    addPasswords,
    addRegistration,
    addCounts,
    addLogs,
    addMessages,
    addProfiles,
    addLists,
    addSwipes,
    addLikes,
    addNotifications,
    addPopups,
    addFeed,
    addOwnProfile,
    addPhotos,
    addNetworks,
    addSearch,
    addAccount,
  ];
  for (const add of areas) add(calls);

  addControl(server, backend, newWorld);
  servePictures(server, backend);
  serveInstagramPage(server, backend);
  serveApp(server, webFolder, appUrl);
  server.setNotFoundHandler((request, reply) => answerCall(backend, request, reply));

  const evening = pace > 0 && setInterval(() => passTime(backend.world), 20_000 / pace);
  await server.listen({ host, port });
  const address = server.server.address();
  const actualPort = typeof address === 'object' && address ? address.port : port;
  return {
    url: `http://${host === '0.0.0.0' ? 'localhost' : host}:${actualPort}`,
    async close() {
      if (evening) clearInterval(evening);
      live.close();
      await server.close();
    },
  };
}
