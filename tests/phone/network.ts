/*
 * Carries the phone's requests and live connections to the test's backend, and lets a test cut or
 * silence the line. XMLHttpRequest comes in by send, which builds the body, goes through ask and
 * reports back in events, while Expo's fetch calls ask directly and awaits its result. Sockets
 * have a path of their own but share the line's state and the list of requests. Running work is
 * kept by id, so that the app can abort it and a lost line can end it.
 */
import { readFileSync } from 'node:fs';
import WebSocket from 'ws';
import type { Phone } from './phone';

export type Outgoing = {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: Buffer;
  /** In milliseconds; 0 waits for as long as it takes. */
  timeout?: number;
  /**
   * Given by a caller that wants to abort the request itself; a timeout fires the same controller.
   */
  stop?: AbortController;
};
type Part = { string?: string; uri?: string; headers: Record<string, string> | string[][] };
export type RequestData = { string?: string; base64?: string; formData?: Part[] };

const api = 'https://api.example.com';
/**
 * Covers scheme, host and port but not the path, so replacing it keeps what follows the host.
 */
const liveService = /^wss?:\/\/[\w-]+\.pusher\.com(:\d+)?/;
/** Whatever was picked, this picture goes up. */
const photo = readFileSync('src/assets/icon.png');

const asRecord = (headers: Part['headers']) =>
  Array.isArray(headers) ? (Object.fromEntries(headers) as Record<string, string>) : headers;

/** What a phone sends for a form or a text; fails as it does. */
function bodyOf(
  { string, base64, formData }: RequestData,
  headers: Record<string, string>,
): Buffer | undefined {
  // Checks the type and not the content, so that an empty text still counts as a body.
  if (typeof string === 'string') {
    if (!Object.keys(headers).some((name) => /^content-type$/i.test(name)))
      throw new Error('A text without a content-type');
    return Buffer.from(string);
  }
  if (base64) return Buffer.from(base64, 'base64');
  if (!formData) return undefined;
  const boundary = '----phone';
  // Written into the caller's own headers, because the receiver can't split the form without the
  // boundary. The body must therefore be built before the request is sent.
  headers['content-type'] = `multipart/form-data; boundary=${boundary}`;
  const parts = formData.flatMap(({ string: text, uri = '', headers: given }) => {
    if (text === undefined && !/^(file|content):/.test(uri)) throw new Error(`No file: ${uri}`);
    const lines = Object.entries(asRecord(given)).map(([name, value]) => `${name}: ${value}\r\n`);
    return [`--${boundary}\r\n`, ...lines, '\r\n', text ?? photo, '\r\n'];
  });
  return Buffer.concat([...parts, `--${boundary}--\r\n`].map((part) => Buffer.from(part)));
}

/** On a silent line everything goes out, and no answer comes. */
type Line = 'on' | 'off' | 'silent';

/** The way out: the API and the live service stand where the test's backend is; nothing else is really asked. */
export class Network {
  line: Line = 'on';
  /** All that went out. */
  readonly requests: { method: string; url: string; body: string }[] = [];
  /**
   * Holds the requests that came by send until they end, for abort and cut.
   */
  readonly #running = new Map<number, AbortController>();
  readonly #sockets = new Map<number, WebSocket>();

  constructor(readonly phone: Phone) {}

  async ask({ method, url, headers, body, timeout = 0, stop = new AbortController() }: Outgoing) {
    const { backend, web = {} } = this.phone.options;
    // Recorded before the line is looked at, so a request that fails on a dead line is in the list
    // as well.
    this.requests.push({ method, url, body: body?.toString('utf8') ?? '' });
    if (this.line === 'off') throw new Error('The line is dead');
    // This wait can only fail, never succeed: a timeout of 15,000 ends it after 150, and a timeout
    // of 0 leaves it open for good.
    if (this.line === 'silent')
      await new Promise((_, reject) => {
        // Nobody wants to wait for as long as in life.
        if (timeout > 0) this.phone.later(() => reject(new Error('timeout')), timeout / 100);
      });
    const address = url.replace(api, backend);
    if (!address.startsWith(backend)) {
      // Any other host gets what the test has laid down for its name, or an empty object, with
      // status 200 in both cases.
      const answer = web[new URL(url).hostname] ?? {};
      return { status: 200, headers: {}, data: Buffer.from(JSON.stringify(answer)) };
    }
    // The reason given here is the error with which fetch fails. Its message 'timeout' is what
    // send later recognises.
    const timer =
      timeout > 0 ? setTimeout(() => stop.abort(new Error('timeout')), timeout) : undefined;
    try {
      const answer = await fetch(address, {
        method,
        headers,
        body: body as BodyInit | undefined,
        signal: stop.signal,
      });
      // Read inside the try, so the timeout also covers a body that stalls after the headers.
      const data = Buffer.from(await answer.arrayBuffer());
      return { status: answer.status, headers: Object.fromEntries(answer.headers), data };
    } finally {
      clearTimeout(timer);
    }
  }

  /** React Native's own way, by which XMLHttpRequest goes. */
  send(id: number, request: Outgoing, data: RequestData | null) {
    const { phone } = this;
    // The third value tells the app that time ran out, and it is true for exactly the message
    // 'timeout'.
    const end = (error: string | null = null) =>
      phone.emit('didCompleteNetworkResponse', [id, error, error === 'timeout']);
    const stop = new AbortController();
    this.#running.set(id, stop);
    const answer = async () => {
      // Built inside the async function, so that a wrong body ends as a failed request and doesn't
      // throw into the app's call.
      const body = bodyOf(data ?? {}, request.headers);
      const { status, headers, data: given } = await this.ask({ ...request, body, stop });
      // The order matters: status and headers first, then the data, and the completion last, after
      // which the app expects nothing more for this id.
      phone.emit('didReceiveNetworkResponse', [id, status, headers, request.url]);
      phone.emit('didReceiveNetworkData', [id, given.toString('utf8')]);
      end();
    };
    answer()
      .catch((error: Error) => end(error.message))
      .finally(() => this.#running.delete(id));
  }
  /**
   * An arrow function, since it is handed to the native module without its network. An id that has
   * already ended does nothing.
   */
  abort = (id: number) => this.#running.get(id)?.abort();

  readonly sockets = {
    connect: (
      url: string,
      protocols: string[] | null,
      options: { headers?: object },
      id: number,
    ) => {
      const { phone } = this;
      this.requests.push({ method: 'GET', url, body: '' });
      if (this.line !== 'on') {
        // Told later and not at once, so that connect has returned before the app hears of the
        // failure.
        phone.later(() => phone.emit('websocketFailed', { id, message: 'The line is dead' }));
        return;
      }
      const address = url.replace(liveService, phone.options.backend.replace('http', 'ws'));
      const socket = new WebSocket(address, protocols ?? [], { headers: { ...options?.headers } });
      this.#sockets.set(id, socket);
      socket.on('open', () => phone.emit('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (text) =>
        phone.emit('websocketMessage', { id, type: 'text', data: String(text) }),
      );
      socket.on('error', ({ message }) => phone.emit('websocketFailed', { id, message }));
      socket.on('close', (code, reason) => {
        // Removed before the app is told, so a send or close in answer to this event finds no
        // socket and does nothing.
        this.#sockets.delete(id);
        phone.emit('websocketClosed', { id, code, reason: String(reason), clean: code === 1000 });
      });
    },
    send: (text: string, id: number) => this.#sockets.get(id)?.send(text),
    close: (code: number, reason: string, id: number) => this.#sockets.get(id)?.close(code, reason),
  };

  /** Whatever runs ends, as when the line is lost. */
  cut() {
    // Ends without the closing handshake, so the app gets a close that isn't clean, as code 1000
    // never arrived.
    for (const socket of this.#sockets.values()) socket.terminate();
    for (const request of this.#running.values()) request.abort();
  }

  state() {
    // A silent line still counts as connected, so the app can't learn of it from here and has to
    // rely on its timeouts.
    const isOffline = this.line === 'off';
    return {
      type: isOffline ? 'none' : 'wifi',
      isConnected: !isOffline,
      isInternetReachable: !isOffline,
      details: isOffline ? null : { isConnectionExpensive: false },
    };
  }
  turn(line: Line) {
    this.line = line;
    // The line is already marked as off here, so an attempt to reconnect that the cut sets off
    // fails too. The app hears of the new state after that.
    if (line === 'off') this.cut();
    this.phone.emit('netInfo.networkStatusDidChange', this.state());
  }
}
