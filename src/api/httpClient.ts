import { type OutgoingRequest, sendRequest } from '@/platform/device/sendRequest';

/** One request as it goes out. */
export type HttpRequest = OutgoingRequest & {
  /** Its path without what says whom it is about: "/api/user/v10.2/users/*". */
  pattern?: string;
};

export interface HttpResponse<Data = unknown> {
  status: number;
  /** The answer's JSON, or its text when it is none. */
  data: Data;
  /** By name in small letters. */
  headers: Record<string, string>;
  config: HttpRequest;
}

/** No answer came, or one with a status other than 200 to 299. */
export class HttpError extends Error {
  override name = 'HttpError';

  constructor(
    message: string,
    readonly config: HttpRequest,
    readonly response?: HttpResponse,
  ) {
    super(message);
  }
}

function readBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function sendOverNetwork(request: HttpRequest): Promise<HttpResponse> {
  try {
    const { text, ...answer } = await sendRequest(request);
    return { ...answer, data: readBody(text), config: request };
  } catch (error) {
    throw new HttpError(String(error), request);
  }
}

/** The way out; tests put their own answers here. */
export const network = { send: sendOverNetwork };

/** What every request and every answer of a client passes through. */
type Hooks = {
  onRequest?: (request: HttpRequest) => Promise<HttpRequest>;
  onAnswer?: (response: HttpResponse) => Promise<HttpResponse>;
  /** Has to leave the call failed. */
  onFailure?: (failure: unknown) => Promise<never>;
};

export interface HttpClient {
  /** Put in front of the addresses of all requests. */
  readonly baseURL?: string;
  request<Data>(request: Partial<HttpRequest>): Promise<HttpResponse<Data>>;
}

/** Milliseconds in which something of an upload has to move. */
const longestStillness = 30_000;

/** The form's own content type names its boundaries, which only the sender knows. */
const withoutContentType = (headers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'content-type'),
  );

export function createHttpClient({
  baseURL = '',
  timeout = 0,
  onRequest = async (request) => request,
  onAnswer = async (response) => response,
  onFailure = (failure) => Promise.reject(failure),
}: Hooks & { baseURL?: string; timeout?: number } = {}): HttpClient {
  const send = async ({
    method = 'GET',
    url = '',
    headers = {},
    data,
    timeout: ownTimeout = timeout,
    pattern,
  }: Partial<HttpRequest>) => {
    const isForm = data instanceof FormData;
    const request = await onRequest({
      method,
      url: baseURL + url,
      headers: {
        Accept: 'application/json, text/plain, */*',
        ...(isForm ? withoutContentType(headers) : headers),
      },
      data,
      timeout: isForm ? longestStillness : ownTimeout,
      pattern,
    });
    const response = await network.send(request);
    if (response.status >= 200 && response.status < 300) return response;
    throw new HttpError(`Status ${response.status}`, request, response);
  };
  return {
    baseURL,
    request: <Data>(request: Partial<HttpRequest>) =>
      send(request).then(onAnswer, onFailure) as Promise<HttpResponse<Data>>,
  };
}
