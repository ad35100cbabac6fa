import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';

/** The live channel: members listen on the channel that their session names. */
export function openLiveChannel(server: Server) {
  const sockets = new WebSocketServer({ noServer: true });
  const listeners = new Map<string, Set<WebSocket>>();
  let lastConnection = 0;

  const send = (socket: WebSocket, event: string, data: unknown, channel?: string) =>
    // The data travels as a text of its own.
    socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data) }));

  function hear(socket: WebSocket, text: string) {
    const { event, data } = JSON.parse(text) as { event?: string; data?: { channel?: string } };
    const channel = String(data?.channel ?? '');
    if (event === 'pusher:ping') send(socket, 'pusher:pong', {});
    if (event === 'pusher:unsubscribe') listeners.get(channel)?.delete(socket);
    if (event === 'pusher:subscribe') {
      listeners.set(channel, (listeners.get(channel) ?? new Set()).add(socket));
      send(socket, 'pusher_internal:subscription_succeeded', {}, channel);
    }
  }

  server.on('upgrade', (request, stream, head) => {
    if (!request.url?.startsWith('/app/')) {
      stream.destroy();
      return;
    }
    sockets.handleUpgrade(request, stream, head, (socket) => {
      lastConnection += 1;
      send(socket, 'pusher:connection_established', {
        socket_id: `1.${lastConnection}`,
        activity_timeout: 120,
      });
      socket.on('message', (message) => {
        try {
          hear(socket, message.toString());
        } catch {
          socket.close(4200, 'Unreadable message');
        }
      });
      socket.on('error', () => socket.terminate());
      socket.on('close', () => {
        for (const [channel, members] of listeners)
          if (members.delete(socket) && members.size === 0) listeners.delete(channel);
      });
    });
  });

  return {
    isHeard: (channel: string) => listeners.has(channel),
    publish(channel: string, event: string, data: unknown) {
      for (const socket of listeners.get(channel) ?? []) send(socket, event, data, channel);
    },
    close() {
      for (const socket of sockets.clients) socket.terminate();
      sockets.close();
    },
  };
}
