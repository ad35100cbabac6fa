/*
 * Runs a backend for a test file and offers helpers that reach it over HTTP and a live socket.
 * Calling testBackend registers the node:test hooks: one backend starts before the tests, is reset
 * before each and closes at the end. Every request goes through send; call adds the token and
 * reads the envelope, and logIn and as build on call.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach } from 'node:test';
import Pusher from 'pusher-js';
import type { LiveEventName, LoginAnswer, ResponseEnvelope } from '../../src/api/records';
import { type BackendOptions, createBackend } from '../server';
import { seedPassword } from '../world/seed';

export type Answer<Data, Item> = ResponseEnvelope<Data, Item> & { status: number };

/** A backend for the tests of a file, back to its seed before each, and what to ask it with. */
export function testBackend(options?: BackendOptions) {
  // Assigned in the before hook, so the helpers below work only inside tests and hooks, not while
  // the file is loading.
  let backend: Awaited<ReturnType<typeof createBackend>>;
  before(async () => {
    backend = await createBackend(options);
  });
  after(() => backend.close());
  beforeEach(() => control('POST', 'reset'));

  // A path with a leading slash is taken from the root, others get the API prefix: 'login' becomes
  // /api/user/v10.2/login, while '/__test/reset' stays as it is.
  const send = (method: string, path: string, init: RequestInit = {}) =>
    fetch(`${backend.url}${path.startsWith('/') ? path : `/api/user/v10.2/${path}`}`, {
      method,
      ...init,
    });

  /** Makes a call as the member whose token is given. */
  async function call<Data = Record<string, unknown>, Item = unknown>(
    method: string,
    path: string,
    body?: unknown,
    jwt = '',
  ): Promise<Answer<Data, Item>> {
    // A form goes without a Content-Type of ours, because fetch must write that header itself with
    // the multipart boundary.
    const isForm = body instanceof FormData;
    const response = await send(method, path, {
      headers: {
        Authorization: `Bearer ${jwt}`,
        ...(body !== undefined && !isForm && { 'Content-Type': 'application/json' }),
      },
      ...(body !== undefined && { body: isForm ? body : JSON.stringify(body) }),
    });
    const answer = (await response.json()) as ResponseEnvelope<Data, Item>;
    return { status: response.status, ...answer };
  }

  async function control(method: string, path: string, body?: unknown) {
    const response = await send(method, `/__test/${path}`, {
      ...(body !== undefined && {
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
      }),
    });
    return response.json();
  }

  async function logIn(id: number): Promise<LoginAnswer> {
    const email = `m${id}@example.test`;
    const answer = await call<LoginAnswer>('POST', 'login', { email, password: seedPassword });
    assert.equal(answer.result_code, 1);
    return answer.data;
  }

  /** Calls in the name of a member. */
  async function as(id: number) {
    const { jwt } = await logIn(id);
    return <Data = Record<string, unknown>, Item = unknown>(
      method: string,
      path: string,
      body?: unknown,
    ) => call<Data, Item>(method, path, body, jwt);
  }

  /** Listens to a live channel with the library that the app uses. */
  async function listen(channelName: string) {
    // The host and port given here lead the library to the local backend instead of the cluster's
    // servers.
    const { hostname, port } = new URL(backend.url);
    const client = new Pusher('velvano', {
      cluster: 'eu',
      wsHost: hostname,
      wsPort: Number(port),
      forceTLS: false,
      enabledTransports: ['ws'],
    });
    const channel = client.subscribe(channelName);
    // Waits until the subscription stands, so that an event published right afterwards isn't
    // missed.
    await new Promise((resolve) => channel.bind('pusher:subscription_succeeded', resolve));
    return {
      // Binds at the moment of the call: call it before the action that sets off the event, and
      // await it after.
      next: (event: LiveEventName) =>
        new Promise<Record<string, unknown>>((resolve) => channel.bind(event, resolve)),
      close: () => client.disconnect(),
    };
  }

  return { send, call, control, logIn, as, listen };
}

/** A small picture, as an upload brings it. */
export function photoForm(name = 'photo.png') {
  const form = new FormData();
  form.append('FileData', new Blob([name], { type: 'image/png' }), name);
  return form;
}
