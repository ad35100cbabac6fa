import {
  createHttpClient,
  type HttpClient,
  type HttpRequest,
  type HttpResponse,
} from '../httpClient';

/** Options of one call; its headers lie over all others. */
export type RequestOptions = Partial<HttpRequest> & { baseURL?: string };

/** What a request builder makes: `url` is the path and the query, without a host. */
export interface RequestArgs {
  url: string;
  options: RequestOptions;
}

type ApiKey = string | Promise<string>;

export interface ConfigurationParameters {
  apiKey?: ApiKey | ((name: string) => ApiKey);
  username?: string;
  password?: string;
  accessToken?: string;
  basePath?: string;
  serverIndex?: number;
  baseOptions?: RequestOptions;
  formDataCtor?: new () => FormData;
}

const JSON_MIME = /^(application\/json|[^;/ \t]+\/[^;/ \t]+\+json)[ \t]*(;.*)?$/i;

export class Configuration implements ConfigurationParameters {
  apiKey?: ConfigurationParameters['apiKey'];
  username?: string;
  password?: string;
  accessToken?: string;
  basePath?: string;
  serverIndex?: number;
  baseOptions?: RequestOptions;
  formDataCtor?: new () => FormData;

  constructor(parameters: ConfigurationParameters = {}) {
    Object.assign(this, parameters);
  }

  isJsonMime(mime: string | null): boolean {
    return mime !== null && JSON_MIME.test(mime);
  }
}

/** Used only when neither the configuration nor the caller names a server. */
export const BASE_PATH = 'http://localhost';

/** Paths are parsed against it; it never reaches the wire. */
export const DUMMY_BASE_URL = 'https://example.com';

/** Servers of single operations, by "SwipeApi.apiUserV102SwipeRightPost". None has its own. */
export const operationServerMap: Record<string, { url: string }[]> = {};

export const defaultClient = createHttpClient();

export class BaseAPI {
  readonly basePath: string;

  constructor(
    readonly configuration?: Configuration,
    basePath: string = BASE_PATH,
    readonly httpClient: HttpClient = defaultClient,
  ) {
    this.basePath = configuration?.basePath ?? basePath;
  }
}

export class RequiredError extends Error {
  override name = 'RequiredError';

  constructor(
    readonly field: string,
    message: string,
  ) {
    super(message);
  }
}

export function assertParamExists(operation: string, name: string, value: unknown) {
  if (value !== undefined && value !== null) return;
  throw new RequiredError(
    name,
    `Required parameter ${name} was null or undefined when calling ${operation}.`,
  );
}

/**
 * A path value in its own segment. Percent-encoding leaves "." and "..", and every URL parser then
 * climbs: `DELETE me/winks/..` would delete the member's account.
 */
export function encodePathValue(operation: string, name: string, value: unknown): string {
  const text = String(value);
  if (text === '.' || text === '..') {
    throw new Error(`Parameter ${name} can't be "${text}" when calling ${operation}.`);
  }
  return encodeURIComponent(text);
}

export async function setApiKeyToObject(
  headers: Record<string, unknown>,
  name: string,
  configuration?: Configuration,
) {
  const apiKey = configuration?.apiKey;
  if (apiKey) headers[name] = await (typeof apiKey === 'function' ? apiKey(name) : apiKey);
}

function setFlattenedQueryParams(query: URLSearchParams, value: unknown, key: string) {
  if (value === undefined || value === null) return;
  if (Array.isArray(value)) {
    for (const element of value) setFlattenedQueryParams(query, element, key);
  } else if (typeof value === 'object') {
    for (const [name, member] of Object.entries(value)) {
      setFlattenedQueryParams(query, member, `${key}.${name}`);
    }
  } else {
    query.append(key, String(value));
  }
}

export function setSearchParams(url: URL, ...records: Record<string, unknown>[]) {
  const query = new URLSearchParams(url.search);
  for (const record of records) {
    for (const [key, value] of Object.entries(record)) setFlattenedQueryParams(query, value, key);
  }
  url.search = query.toString();
}

export function toPathString(url: URL): string {
  return url.pathname + url.search + url.hash;
}

export function serializeDataIfNeeded(
  value: unknown,
  options: RequestOptions,
  configuration?: Configuration,
): unknown {
  if (typeof value === 'string') return value;
  const contentType = options.headers?.['Content-Type'] || null;
  const isJson = configuration?.isJsonMime?.(contentType) ?? true;
  return isJson ? JSON.stringify(value === undefined ? {} : value) : value || '';
}

/** Sends a built request; without arguments through the default client to the default server. */
export type RequestFunction<Answer> = (
  httpClient?: HttpClient,
  basePath?: string,
) => Promise<HttpResponse<Answer>>;

export function createRequestFunction<Answer>(
  { url, options }: RequestArgs,
  usualClient: HttpClient,
  usualBasePath: string,
  configuration?: Configuration,
): RequestFunction<Answer> {
  return (httpClient = usualClient, basePath = usualBasePath) => {
    // A client with a base URL of its own puts it in front itself.
    const prefix = httpClient.baseURL ? '' : (configuration?.basePath ?? basePath);
    return httpClient.request<Answer>({ ...options, url: prefix + url });
  };
}
