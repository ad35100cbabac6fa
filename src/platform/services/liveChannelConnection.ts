import type Pusher from 'pusher-js';
import type { Options } from 'pusher-js';
import { settings } from '../settings';

export type LiveChannel = { close: () => void };

/** Without a host of its own the live channel is the service's cloud; an address on this page's server is plain. */
function options(): Options {
  const { cluster, host } = settings.liveChannel;
  // A phone that changes its network keeps the dead connection: after 30 s of silence it has 10 s to answer.
  const patience = { activityTimeout: 30_000, pongTimeout: 10_000 };
  if (!host) return { ...patience, cluster, forceTLS: true };
  const { hostname, port, protocol } = new URL(host);
  const secure = protocol === 'https:';
  const portNumber = Number(port) || (secure ? 443 : 80);
  return {
    ...patience,
    cluster,
    wsHost: hostname,
    wsPort: portNumber,
    wssPort: portNumber,
    forceTLS: secure,
    enabledTransports: secure ? ['wss'] : ['ws'],
    disableStats: true,
  };
}

/**
 * Follows a member's channel; the listener gets every event's name and payload until it is closed. What was
 * sent while there was no connection never comes, so `onJoined` tells whenever one stands.
 */
export const connectTo =
  (Client: typeof Pusher) =>
  (
    channelName: string,
    listener: (event: string, data: unknown) => void,
    onJoined: () => void,
  ): LiveChannel => {
    const client = new Client(settings.liveChannel.key, options());
    const channel = client.subscribe(channelName);
    channel.bind('pusher:subscription_succeeded', onJoined);
    channel.bind_global((event: string, data: unknown) => {
      if (!event.startsWith('pusher')) listener(event, data);
    });
    return {
      close: () => {
        channel.unbind_all();
        client.disconnect();
      },
    };
  };
