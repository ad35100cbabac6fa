import { createHash } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { ResponseEnvelope } from '../src/api/records';
import { onlyPage } from './pages';
import { emptyBody, type SentBody, type SentFile } from './requestBody';
import { inLanguage, sameText, type Text } from './world/language';
import { type Member, now, type Publish, type World } from './world/world';

const apiPath = '/api/user/v10.2/';

/** What a call is answered from. */
export type OpenCall = {
  world: World;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, unknown>;
  files: SentFile[];
  /** The address under which the caller reaches this server. */
  origin: string;
  /** The address at which the caller's app is open, if it is in a browser. */
  appOrigin: string;
};

/** The same for a call that only a logged-in member makes. */
export type Call = OpenCall & { viewer: Member; jwt: string };

export type Answer = { data?: object; items?: readonly object[]; message?: Text };

type Handler<Given> = (call: Given) => Answer | undefined;

/** Why the server says no; the app shows the message. */
export class Refusal extends Error {
  constructor(
    readonly text: Text,
    readonly code = 0,
    readonly data: object = {},
    readonly status = 200,
  ) {
    super(text[1]);
  }
}

/** For a pointer that is unknown, another viewer's or another member's. */
export const pointerRefusal = () =>
  new Refusal([
    'Bu işlem artık geçerli değil. Lütfen sayfayı yenile.',
    'This is out of date. Please refresh the page.',
    'Das ist nicht mehr aktuell. Bitte laden Sie die Seite neu.',
  ]);

/** How the tests have certain calls answered. */
type Rule = {
  method: string;
  /** `*` stands for one segment. */
  path: string;
  /** 0 = always. */
  times: number;
  delay_ms: number;
  refuse?: { error_code?: number; error_detail_message?: string; data?: object };
  reply?: { status: number; body: unknown };
  /** Answers as usual, but with nothing in any list. */
  empty?: boolean;
  drop?: boolean;
};

/** A rule as a test gives it: for one call, at once, unless told otherwise. */
export type GivenRule = Pick<Rule, 'method' | 'path'> & Partial<Rule>;

export type LogEntry = {
  n: number;
  user_id: number;
  method: string;
  url: string;
  headers: Record<string, unknown>;
  body: string;
  files: { part: string; filename: string; type: string; size: number; sha256: string }[];
  /** 0 until it is answered, and for good when the connection was closed instead. */
  status: number;
};

/** What a call was answered: status 0 = its connection was closed instead. */
type Outcome = { status: number; body: unknown };

/** What one running backend holds; a reset gives it a new world. */
export type Backend = {
  world: World;
  /** What was answered to the calls that brought an id of their own, by that id and their address. */
  outcomes: Map<string, Promise<Outcome>>;
  rules: Rule[];
  log: LogEntry[];
  lastLogNumber: number;
  /** Sends a live event to whoever listens on a channel. */
  publish: Publish;
};

const segmentsOf = (path: string) => (path.startsWith('/') ? path : `${apiPath}${path}`).split('/');

function takeRule(backend: Backend, method: string, url: string): Rule | undefined {
  const segments = segmentsOf(url.split('?', 1)[0] ?? '');
  const fitting = backend.rules.filter((candidate) => {
    const wanted = segmentsOf(candidate.path);
    return (
      candidate.method === method &&
      wanted.length === segments.length &&
      wanted.every((segment, index) => segment === '*' || segment === segments[index])
    );
  });
  // Rules for a few calls go before those that always hold, the older ones first.
  const rule = fitting.find(({ times }) => times > 0);
  if (!rule) return fitting.at(-1);
  rule.times -= 1;
  if (rule.times === 0) backend.rules.splice(backend.rules.indexOf(rule), 1);
  return rule;
}

const tokenOf = (request: FastifyRequest) =>
  request.headers.authorization?.replace(/^Bearer /i, '').trim() ?? '';

function viewerOf({ world }: Backend, request: FastifyRequest): Member | undefined {
  return world.members.get(world.jwts.get(tokenOf(request)) ?? 0);
}

function enterInLog(backend: Backend, request: FastifyRequest, { text, files }: SentBody) {
  backend.lastLogNumber += 1;
  const entry: LogEntry = {
    n: backend.lastLogNumber,
    user_id: viewerOf(backend, request)?.id ?? 0,
    method: request.method,
    url: request.raw.url ?? '',
    headers: request.headers,
    body: text,
    files: files.map(({ part, filename, type, bytes }) => ({
      part,
      filename,
      type,
      size: bytes.length,
      sha256: createHash('sha256').update(bytes).digest('hex'),
    })),
    status: 0,
  };
  backend.log.push(entry);
  return entry;
}

function envelope(
  viewer: Member | undefined,
  { data = {}, items = [], message = ['', '', ''] }: Answer = {},
): ResponseEnvelope<object, object> {
  return {
    result_code: 1,
    error_code: 0,
    error_detail_message: inLanguage(viewer?.language ?? 'turkish', message),
    data,
    items: [...items],
  };
}

function emptied({ data = {}, message }: Answer = {}): Answer {
  const emptyParts = Object.entries(data).map(([name, value]) => {
    if (name === 'pagination') return [name, { ...value, ...onlyPage }];
    return [name, Array.isArray(value) ? [] : value];
  });
  return { data: Object.fromEntries(emptyParts), items: [], message };
}

/** Who may make a call: anybody, or members whose token is known. */
type Work =
  { for: 'anybody'; handler: Handler<OpenCall> } | { for: 'members'; handler: Handler<Call> };

function handle(work: Work, call: OpenCall, viewer: Member | undefined, jwt: string) {
  if (work.for === 'anybody') return work.handler(call);
  if (!viewer) throw sessionRefusal();
  return work.handler({ ...call, viewer, jwt });
}

/** What a browser sends again by itself comes at once. */
const repetitionPause = 2_000;

/**
 * Browsers send a call again by themselves when its connection breaks before the answer, and the app a message
 * that it heard nothing of: it is the same call all the same, so it counts once and is answered as before.
 */
function outcomeOf(backend: Backend, request: FastifyRequest, work?: Work): Promise<Outcome> {
  const id = request.headers['x-uuid'];
  if (!id) return takeCall(backend, request, work);
  const key = `${id} ${request.method} ${request.raw.url}`;
  const earlier = backend.outcomes.get(key);
  if (earlier) return earlier;
  const outcome = takeCall(backend, request, work);
  backend.outcomes.set(key, outcome);
  // A call that got lost on the way here was never made: who tries it again later makes it.
  void outcome.then(({ status }) => {
    if (status === 0) setTimeout(() => backend.outcomes.delete(key), repetitionPause).unref();
  });
  // Later repetitions are rare.
  const [oldest] = backend.outcomes.keys();
  if (oldest && backend.outcomes.size > 200) backend.outcomes.delete(oldest);
  return outcome;
}

/** The road of every call: the log, a rule of the tests, the work, the envelope. */
async function takeCall(backend: Backend, request: FastifyRequest, work?: Work): Promise<Outcome> {
  const body = (request.body as SentBody | undefined) ?? emptyBody;
  const entry = enterInLog(backend, request, body);
  const rule = takeRule(backend, request.method, entry.url);
  if (rule?.delay_ms) await wait(rule.delay_ms, undefined, { ref: false });
  if (rule?.drop) return { status: 0, body: undefined };
  const outcome = rule?.reply ?? perform(backend, request, body, rule, work);
  entry.status = outcome.status;
  return outcome;
}

export async function answerCall(
  backend: Backend,
  request: FastifyRequest,
  reply: FastifyReply,
  work?: Work,
) {
  const { status, body } = await outcomeOf(backend, request, work);
  if (status !== 0) return reply.code(status).type('application/json').send(JSON.stringify(body));
  reply.hijack();
  request.raw.socket.destroy();
  return reply;
}

function perform(
  backend: Backend,
  request: FastifyRequest,
  body: SentBody,
  rule: Rule | undefined,
  work: Work | undefined,
): Outcome {
  const viewer = viewerOf(backend, request);
  try {
    if (rule?.refuse) {
      const { error_detail_message = '', error_code = 0, data = {} } = rule.refuse;
      throw new Refusal(sameText(error_detail_message), error_code, data);
    }
    if (!work)
      throw new Refusal(
        ['Sayfa bulunamadı.', 'Page not found.', 'Seite nicht gefunden.'],
        0,
        {},
        404,
      );
    const origin = `${request.protocol}://${request.host}`;
    if (viewer) Object.assign(viewer, { origin, lastActiveAt: now() });
    const call = {
      world: backend.world,
      params: request.params as Record<string, string>,
      query: request.query as Record<string, string>,
      body: body.fields,
      files: body.files,
      origin,
      appOrigin: request.headers.origin ?? origin,
    };
    if (body.problem) throw new Refusal(body.problem);
    const answer = handle(work, call, viewer, tokenOf(request));
    return { status: 200, body: envelope(viewer, rule?.empty ? emptied(answer) : answer) };
  } catch (error) {
    if (!(error instanceof Refusal)) {
      console.error(error);
      return { status: 500, body: { ...envelope(viewer), result_code: 0 } };
    }
    const { text, code, data, status } = error;
    return {
      status,
      body: { ...envelope(viewer, { data, message: text }), result_code: 0, error_code: code },
    };
  }
}

const sessionRefusal = () =>
  new Refusal(
    [
      'Oturumun sona erdi. Lütfen yeniden giriş yap.',
      'Your session has ended. Please log in again.',
      'Ihre Sitzung ist abgelaufen. Bitte melden Sie sich erneut an.',
    ],
    1999,
    {},
    401,
  );

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** How an area of calls adds its own: paths follow `apiPath` unless they begin with a slash. */
export class Calls {
  readonly #server: FastifyInstance;
  readonly #backend: Backend;

  constructor(server: FastifyInstance, backend: Backend) {
    this.#server = server;
    this.#backend = backend;
  }

  #add(method: Method, path: string, work: Work) {
    this.#server.route({
      method,
      url: segmentsOf(path).join('/'),
      exposeHeadRoute: false,
      handler: (request, reply) => answerCall(this.#backend, request, reply, work),
    });
  }

  /** For logged-in members. */
  get = (path: string, handler: Handler<Call>) =>
    this.#add('GET', path, { for: 'members', handler });
  post = (path: string, handler: Handler<Call>) =>
    this.#add('POST', path, { for: 'members', handler });
  put = (path: string, handler: Handler<Call>) =>
    this.#add('PUT', path, { for: 'members', handler });
  delete = (path: string, handler: Handler<Call>) =>
    this.#add('DELETE', path, { for: 'members', handler });

  /** Without a token, or whatever the token. */
  open = (method: Method, path: string, handler: Handler<OpenCall>) =>
    this.#add(method, path, { for: 'anybody', handler });
}
