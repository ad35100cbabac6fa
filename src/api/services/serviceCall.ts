import { GetUserId } from '@/store/session';
import type { EndpointClass } from '../endpoints/endpointLayers';
import type { RequestOptions } from '../endpoints/requestBuilding';
import { EUniqueErrorID } from '../errorIds';
import { HandleError, NormalizeError } from '../errors';
import { unknownMember } from '../examples';
import { type Example, fitted } from '../fitted';
import { HttpError, type HttpResponse } from '../httpClient';
import { HideLoading, ShowLoading } from '../platformConfig';
import type { MemberListItem, PaginationAnswer, ResponseEnvelope } from '../records';
import { ANSWER_LIMIT_MS, generateControllerAPIWithConfig, getAPIConfig } from '../requestConfig';
import { followOnceOnly, insist, type WasDone } from './onceOnly';
import { sendInSession } from './sessionRenewal';

/** Sends the request with the address and the headers as they are then. */
type Request = (options: RequestOptions) => Promise<HttpResponse<unknown>>;
type Boxed<Values> = { [Place in keyof Values]-?: [Values[Place]] };
type Unboxed<Boxes> = {
  [Place in keyof Boxes]: Boxes[Place] extends [infer Value] ? Value : never;
};

/** All arguments of an operation but the options, which have to come last: none may be left out. */
export type OperationCall<Endpoint, Short extends string> =
  Endpoint extends Record<`apiUserV102${Short}`, (...call: infer Values) => unknown>
    ? Boxed<Values> extends [...infer Call, unknown]
      ? Unboxed<Call>
      : never
    : never;

type ShortName<Name> = Name extends `apiUserV102${infer Short}` ? Short : never;

/** Gives the operations of one endpoint class, named without the prefix that all of them share. */
export const operationsOf =
  <Endpoint>(endpointClass: EndpointClass<Endpoint>) =>
  <Short extends ShortName<keyof Endpoint>>(
    operation: Short,
    ...call: OperationCall<Endpoint, Short>
  ): Request =>
  (options) => {
    const endpoint = generateControllerAPIWithConfig(endpointClass);
    const name = `apiUserV102${operation}` as keyof Endpoint;
    const send = endpoint[name] as (...values: unknown[]) => ReturnType<Request>;
    return send.call(endpoint, ...call, options);
  };

/** Names the call to a member who reports its failure. */
type Name = keyof typeof EUniqueErrorID;
/** An answer that no screen reads. */
export type Unread = Record<string, unknown>;

type Settings<Data = unknown, Item = unknown> = {
  /** Sends the bearer token. */
  requireAuth?: boolean;
  /** Shows the loading bar until the answer or the failure is there. */
  hasLoading?: boolean;
  /** Parts without which even a successful answer is a failure. */
  needs?: readonly ('data' | 'items')[];
  /** What else a successful answer must hold. */
  accepts?: (data: Data) => unknown;
  /** The answer's `data` and an entry of its `items` when nothing is known: they stand in for what a record lacks. */
  data?: Example<Data>;
  item?: Example<Item>;
  /** The member isn't told of a failure. */
  isSilenced?: boolean;
  /** The member isn't told of a failed request with this code of the server. */
  silencedCode?: number;
  /** The caller tells the member itself. */
  justNormalize?: boolean;
  /** The request mustn't happen twice: while no answer comes, this is read, and the member is told what it says. */
  wasDone?: WasDone;
  /**
   * What the member sends, when it mustn't arrive twice and nothing tells whether it has: sent again unchanged
   * before an answer has come, it goes under the same name and counts once.
   */
  contents?: readonly unknown[];
  /** The request may happen twice: while nothing comes back for it, it is sent again by itself. */
  isInsistent?: boolean;
  /** Names the request: sent again under the same name it counts once. Usually each has a name of its own. */
  requestId?: string;
};

/** For calls that run behind the member's back. */
export const quiet = { hasLoading: false, isSilenced: true } as const;

let isToldByCaller = false;

/**
 * Starts a call whose failure the caller shows in its own place, or keeps to itself: no alert comes. It has to be
 * the first that `start` does; what begins after an `await` tells the member as usual.
 */
export function toldByCaller<Answer>(start: () => Answer): Answer {
  isToldByCaller = true;
  try {
    return start();
  } finally {
    isToldByCaller = false;
  }
}

/** The last request of each kind, while nothing has come back for it. */
const unanswered = new Map<Name, { contents: string; requestId?: string }>();

/** What a member has sent, passwords too, isn't kept beyond their login. */
export const forgetUnanswered = () => unanswered.clear();

/** How long the server may take over a request that mustn't happen twice, and would if it was sent again. */
const longLimit = 60_000;

/** Nothing came back, or only the page of somebody on the way. */
const isUnanswered = (failure: unknown) =>
  failure instanceof HttpError && typeof failure.response?.data !== 'object';

/** The answer with whole records. A part that is missing altogether stays so: that is no empty one. */
const completed = <Data, Item>(
  body: ResponseEnvelope<Data, Item>,
  { data, item }: Settings<Data, Item>,
): ResponseEnvelope<Data, Item> => ({
  ...body,
  ...(data && body.data && { data: fitted(data, body.data) }),
  ...(item && Array.isArray(body.items) && { items: fitted([item], body.items) }),
});

/**
 * What all calls of the backend share: resolves with what `read` takes from a successful answer, or
 * hides the loading bar, tells the member and then rejects with one `QuillhavenError`.
 */
async function settle<Data, Item, Value>(
  name: Name,
  request: Request,
  read: (body: ResponseEnvelope<Data, Item>) => Value,
  settings: Settings<Data, Item>,
): Promise<Value> {
  const { requireAuth = true, hasLoading = true, needs = [], accepts = () => true } = settings;
  const { silencedCode, justNormalize, wasDone, isInsistent } = settings;
  const memberId = GetUserId();
  const isKeptFromMember = isToldByCaller;
  const contents = settings.contents && JSON.stringify([memberId, settings.contents]);
  const earlier = unanswered.get(name);
  let { requestId = contents && earlier?.contents === contents ? earlier.requestId : undefined } =
    settings;
  // What can be sent again under the same name needn't be waited for that long.
  let timeout = wasDone && !contents ? longLimit : ANSWER_LIMIT_MS;
  let sentAs: string | undefined;
  const noteAnswer = () => {
    if (contents && unanswered.get(name)?.contents === contents) unanswered.delete(name);
  };
  const send = () => {
    const { headers, ...address } = getAPIConfig({ requireAuth });
    const named = { ...headers, ...(requestId && { 'x-uuid': requestId }) };
    if (contents) unanswered.set(name, { contents, requestId: named['x-uuid'] });
    sentAs = named['x-uuid'];
    // After a refusal, in a new session, it is another request.
    requestId = undefined;
    return request({ ...address, headers: named, timeout });
  };
  const sendIt = async () => {
    const answer = await (requireAuth ? sendInSession(send) : send());
    // The sign-in page of a public network answers with 200, too.
    if (typeof answer.data !== 'object')
      throw new HttpError('The answer is no envelope.', answer.config);
    return answer;
  };
  const sendAgain = (timeLeft: number) => {
    requestId = sentAs;
    timeout = timeLeft;
    return sendIt();
  };
  const loadingId = hasLoading ? ShowLoading() : '';
  let failure: unknown;
  let fromStatusCode200 = false;
  try {
    const sent = isInsistent ? insist(sendAgain, { limit: timeout, isUnanswered }) : sendIt();
    const answer = await (wasDone
      ? followOnceOnly(sent, { wasDone, limit: timeout, isUnanswered })
      : sent
    ).finally(() => {
      if (hasLoading) HideLoading(loadingId);
    });
    noteAnswer();
    if (answer === 'done') return read({ result_code: 1 } as ResponseEnvelope<Data, Item>);
    const body = answer.data as ResponseEnvelope<Data, Item>;
    const isComplete = body.result_code === 1 && needs.every((part) => body[part]);
    if (isComplete && accepts(body.data)) return read(completed(body, settings));
    failure = body;
    fromStatusCode200 = true;
  } catch (error) {
    failure = error;
    if (!isUnanswered(error)) noteAnswer();
  }
  // Whoever holds the phone by now has nothing to do with it.
  let isSilenced =
    settings.isSilenced || isKeptFromMember || (memberId > 0 && GetUserId() !== memberId);
  if (!isSilenced && silencedCode !== undefined && !fromStatusCode200) {
    isSilenced = (await NormalizeError(failure, false)).errorCode === silencedCode;
  }
  throw await HandleError(
    failure,
    { fromStatusCode200, isSilenced, justNormalize },
    EUniqueErrorID[name],
  );
}

/** Gives true: the answer only says that it was done. */
export const successOf = (name: Name, request: Request, settings: Settings = {}) =>
  settle(name, request, (): true => true, settings);

export const envelopeOf = <Data = Unread, Item = never>(
  name: Name,
  request: Request,
  settings: Settings<Data, Item> = {},
) => settle(name, request, (body: ResponseEnvelope<Data, Item>) => body, settings);

/** A page of members with the record for its page control. */
export const memberListOf = (
  name: Name,
  request: Request,
  settings: Settings<PaginationAnswer> = {},
) =>
  envelopeOf<PaginationAnswer, MemberListItem>(name, request, {
    ...settings,
    item: unknownMember,
  });

export const dataOf = <Data = Unread>(
  name: Name,
  request: Request,
  settings: Settings<Data> = {},
) => settle(name, request, ({ data }) => data, { needs: ['data'], ...settings });

export const itemsOf = <Item = Unread>(
  name: Name,
  request: Request,
  settings: Settings<unknown, Item> = {},
) =>
  settle(name, request, ({ items }: ResponseEnvelope<unknown, Item>) => items, {
    needs: ['items'],
    ...settings,
  });

export const dataAndItemsOf = <Data, Item>(
  name: Name,
  request: Request,
  settings: Settings<Data, Item> = {},
) =>
  settle(name, request, ({ data, items }: ResponseEnvelope<Data, Item>) => ({ data, items }), {
    needs: ['data', 'items'],
    ...settings,
  });
