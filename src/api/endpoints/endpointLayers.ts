/*
 * Turns a table of operations into callable layers, each built on the one before. A builder checks
 * the arguments and fills in path, query, headers and body; the Fp layer wraps the result in a
 * function that still accepts a client and a base path; the factory and the class supply those two
 * and send. The steps are async, so a missing argument shows up as a rejected promise, not as a
 * synchronous throw. The rows are only read, which lets all calls share them.
 */
import { fileUpload, type LocalFile } from '@/platform/device/fileUpload';
import type { HttpClient, HttpResponse } from '../httpClient';
import type { Argument, Operation } from './endpointTable';
import {
  assertParamExists,
  BASE_PATH,
  BaseAPI,
  type Configuration,
  createRequestFunction,
  DUMMY_BASE_URL,
  defaultClient,
  encodePathValue,
  operationServerMap,
  type RequestArgs,
  type RequestFunction,
  type RequestOptions,
  serializeDataIfNeeded,
  setApiKeyToObject,
  setSearchParams,
  toPathString,
} from './requestBuilding';

/** The operation's own arguments in call order, then the options of the call. */
type CallOf<Row> = Row extends Operation<infer Call> ? [...Call, options?: RequestOptions] : never;

type Builders<Table> = {
  [Name in keyof Table]: (...call: CallOf<Table[Name]>) => Promise<RequestArgs>;
};
type RequestFunctions<Table> = {
  [Name in keyof Table]: <Answer = unknown>(
    ...call: CallOf<Table[Name]>
  ) => Promise<RequestFunction<Answer>>;
};
type Endpoints<Table> = {
  [Name in keyof Table]: <Answer = unknown>(
    ...call: CallOf<Table[Name]>
  ) => Promise<HttpResponse<Answer>>;
};

/**
 * Same order as the constructor of `BaseAPI`, which the generated class inherits unchanged.
 */
type Binding = [configuration?: Configuration, basePath?: string, httpClient?: HttpClient];

/** The class of an area; `Endpoint` is its instance. */
export type EndpointClass<Endpoint = BaseAPI> = new (...binding: Binding) => Endpoint;

type Layers<Area extends string, Table> = Record<
  `${Area}ApiParamCreator`,
  (configuration?: Configuration) => Builders<Table>
> &
  Record<`${Area}ApiFp`, (configuration?: Configuration) => RequestFunctions<Table>> &
  Record<`${Area}ApiFactory`, (...binding: Binding) => Endpoints<Table>> &
  Record<`${Area}Api`, EndpointClass<BaseAPI & Endpoints<Table>>>;

/** The given values that go to one place, in the order in which they travel. */
function valuesFor(
  place: Argument['place'],
  { call, wireOrder = [] }: Operation,
  values: unknown[],
) {
  // Values are paired with arguments by position, so the pairing must come before the filter.
  // Without a wire order every comparison is 0 and the stable sort keeps call order; a name
  // missing from a given wire order has index -1 and goes first.
  return call
    .map((argument, index) => ({ ...argument, value: values[index] }))
    .filter((given) => given.place === place && given.value !== undefined && given.value !== null)
    .sort((a, b) => wireOrder.indexOf(a.name) - wireOrder.indexOf(b.name));
}

/** The name that an error gives a missing argument: "getProfilePointer" for "get_profile_pointer". */
function parameterName(name: string) {
  return name
    .replace(/_(.)/g, (_, letter: string) => letter.toUpperCase())
    .replace(/^./, (letter) => letter.toLowerCase());
}

async function buildRequest(
  name: string,
  row: Operation,
  configuration: Configuration | undefined,
  values: unknown[],
): Promise<RequestArgs> {
  const callOptions = (values[row.call.length] ?? {}) as RequestOptions;
  const baseOptions = configuration?.baseOptions;

  // Runs before the API key is fetched, so a bad call fails without asking for a key. The first
  // missing argument in call order is the one reported.
  row.call.forEach((argument, index) => {
    if (argument.isRequired) assertParamExists(name, parameterName(argument.name), values[index]);
  });

  let path = row.path;
  // Encoded values contain no braces, so one can't be taken for a later placeholder.
  for (const { name: placeholder, value } of valuesFor('path', row, values)) {
    path = path.replace(`{${placeholder}}`, () => encodePathValue(name, placeholder, value));
  }
  const url = new URL(path, DUMMY_BASE_URL);
  const query = valuesFor('query', row, values);
  // An array value becomes a repeated key: [3, 4] under `id` gives `id=3&id=4`.
  setSearchParams(url, Object.fromEntries(query.map(({ name, value }) => [name, value])));

  const bodyIndex = row.call.findIndex(({ place }) => place === 'json');
  const isForm = row.call.some(({ place }) => place === 'form');
  const headers: Record<string, unknown> = {};
  if (row.isSecured) await setApiKeyToObject(headers, 'Authorization', configuration);
  if (bodyIndex >= 0) headers['Content-Type'] = 'application/json';
  if (isForm) headers['Content-Type'] = 'multipart/form-data';

  const options = {
    method: row.method,
    ...baseOptions,
    ...callOptions,
    headers: { ...headers, ...baseOptions?.headers, ...callOptions.headers },
    pattern: row.path.replace(/\{\w+\}/g, '*'),
  } as RequestOptions;

  // Needs the merged options, because the final Content-Type decides whether the body is turned
  // into JSON.
  if (bodyIndex >= 0) {
    options.data = serializeDataIfNeeded(values[bodyIndex], options, configuration);
  }
  if (isForm) {
    const form = new (configuration?.formDataCtor ?? FormData)();
    // Each file is awaited in turn, which keeps the parts in wire order.
    for (const { name, value } of valuesFor('form', row, values)) {
      const isFile = typeof value === 'object';
      form.append(name, isFile ? await fileUpload(value as LocalFile) : String(value));
    }
    options.data = form;
  }
  return { url: toPathString(url), options };
}

/**
 * Makes the four layers of an area from its table: the request builders, the functions that give a
 * ready request, the endpoints bound to a client, and the class.
 */
export function endpointLayers<
  const Area extends string,
  const Table extends { [Name in keyof Table]: Operation },
>(area: Area, table: Table): Layers<Area, Table> {
  type Name = keyof Table & string;
  const each = <Layer>(make: (name: Name) => (...call: unknown[]) => Layer) =>
    Object.fromEntries(Object.keys(table).map((name) => [name, make(name as Name)])) as Record<
      Name,
      (...call: unknown[]) => Layer
    >;

  const paramCreator = (configuration?: Configuration) =>
    each(
      (name) =>
        (...call) =>
          buildRequest(name, table[name], configuration, call),
    );

  const fp = (configuration?: Configuration) => {
    const builders = paramCreator(configuration);
    return each((name) => async (...call) => {
      const request = await builders[name](...call);
      // The key looks like "WinksApi.apiUserV102MeWinksGet". A listed server would replace the
      // caller's base path; with none listed, that path is passed on, and undefined falls back to
      // `BASE_PATH`.
      const server = operationServerMap[`${area}Api.${name}`]?.[configuration?.serverIndex ?? 0];
      const send = createRequestFunction(request, defaultClient, BASE_PATH, configuration);
      return (httpClient?: HttpClient, basePath?: string) =>
        send(httpClient, server?.url ?? basePath);
    });
  };

  const factory = (...[configuration, basePath, httpClient]: Binding) => {
    const functions = fp(configuration);
    return each((name) => async (...call) => {
      const send = await functions[name](...call);
      return send(httpClient, basePath);
    });
  };

  class Endpoint extends BaseAPI {}
  // A `function` rather than an arrow, since `this` must be the instance that holds the
  // configuration, client and base path. A method detached from its instance loses them.
  const methods = each(
    (name) =>
      async function (this: BaseAPI, ...call: unknown[]) {
        const send = await fp(this.configuration)[name](...call);
        return send(this.httpClient, this.basePath);
      },
  );
  Object.assign(Endpoint.prototype, methods);

  return {
    [`${area}ApiParamCreator`]: paramCreator,
    [`${area}ApiFp`]: fp,
    [`${area}ApiFactory`]: factory,
    [`${area}Api`]: Endpoint,
  } as Layers<Area, Table>;
}
