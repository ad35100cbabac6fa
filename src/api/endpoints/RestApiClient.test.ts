/*
 * Runs the endpoint classes and their lower layers up to network.send, which is mocked, and checks
 * the request that would leave. The tables pin how arguments turn into path, query and body, and
 * the later tests cover form data, header precedence, refused arguments and the choice of address.
 * The sent array is the shared state: the mock adds to it, beforeEach renews it, and a test that
 * expects a refusal checks that it is still empty. The function at the end is never run; its lines
 * matter to the type checker alone.
 */
import { createHttpClient, type HttpRequest, type HttpResponse, network } from '../httpClient';
import * as client from './RestApiClient';
import { Configuration, type RequestOptions, RequiredError } from './requestBuilding';

const HOST = 'https://api.example.com';
/**
 * requestOf cuts this off so that the tables stay short. An address under another version doesn't
 * contain it and stays whole, which is why the v10 row spells out its host.
 */
const PREFIX = `${HOST}/api/user/v10.2/`;
/**
 * Carries its own Authorization, so secured operations have one although bindingFor configures no
 * key.
 */
const options: RequestOptions = { baseURL: HOST, headers: { Authorization: 'Bearer token' } };
const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };

/**
 * beforeEach assigns a new array instead of emptying this one. The mock looks the variable up on
 * each call, so it pushes into the current array.
 */
let sent: HttpRequest[] = [];
/** Answers everything and keeps what would go out. */
jest.spyOn(network, 'send').mockImplementation(async (config) => {
  sent.push(config);
  // Status 200 with result_code 1 is also what isAccepted in developerRequests.ts takes for a
  // success.
  return { data: { result_code: 1 }, status: 200, headers: {}, config };
});
/**
 * Has no base address of its own, so the configuration or the caller decides where its requests
 * go. The address test at the end depends on that.
 */
const httpClient = createHttpClient();

/**
 * "as const" makes this a tuple. A plain array could not be spread into the fixed parameters of
 * the constructors and factories.
 */
const bindingFor = (configuration?: Configuration) =>
  [configuration ?? new Configuration({ basePath: HOST }), HOST, httpClient] as const;
const conversations = new client.ConversationsApi(...bindingFor());
const pictures = new client.PicturesApi(...bindingFor());
const search = new client.SearchApi(...bindingFor());
const swipe = new client.SwipeApi(...bindingFor());
const user = new client.UserApi(...bindingFor());
const winks = new client.WinksApi(...bindingFor());

beforeEach(() => {
  // Without this, the length check in requestOf would also count the requests of earlier tests.
  sent = [];
});

/** Method, address below the prefix, and body of the one request that a call sends. */
async function requestOf(call: () => Promise<unknown>) {
  await call();
  // Fails when a call sends nothing and also when it sends twice, so the rows below prove one
  // request per call.
  expect(sent).toHaveLength(1);
  const [request] = sent;
  // The prefix is a plain string, so its dots match literally and just the first occurrence goes.
  // The body is undefined when the operation sends none.
  return [request?.method, request?.url.replace(PREFIX, ''), request?.data];
}

// A row holds the title, the call, and the expected method, address and body. Path and query
// encode differently: a blank becomes + in the query but %20 in the path, where / becomes %2F and
// so cannot start a new segment. Arguments follow the order of the method's signature, not that of
// the address: ('p7', 17) ends up as me/photos/17/p7.
test.each<[string, () => Promise<unknown>, [string, string, unknown?]]>([
  [
    'absent and null values leave no trace in the query',
    () => conversations.apiUserV102MeConversationsGet(undefined, null, undefined, options),
    ['GET', 'me/conversations'],
  ],
  [
    'empty text, false and 0 are values',
    () => conversations.apiUserV102MeConversationsOtherUserIdDelete(-1, '', 0, false, options),
    [
      'DELETE',
      'me/conversations/-1?conversation_id_array_json=&delete_from_archive=0&mark_as_read=false',
    ],
  ],
  [
    'a blank is + in the query',
    () => conversations.apiUserV102MeConversationsGet(2, "çay & 'saati'", true, options),
    ['GET', 'me/conversations?page=2&search_name=%C3%A7ay+%26+%27saati%27&only_favored_user=true'],
  ],
  [
    'a path value stays in its segment',
    () => conversations.apiUserV102MeConversationsReceiverUserIdIsTypingPut('a/b c?#$&', options),
    ['PUT', 'me/conversations/a%2Fb%20c%3F%23%24%26/is_typing'],
  ],
  [
    'the query may travel in another order than the call',
    () => search.apiUserV102SearchMatchesGet(3, 'P', options),
    ['GET', 'search/matches?get_matches_pointer=P&page=3'],
  ],
  [
    'the path may, too',
    () => pictures.apiUserV102MePhotosPictureIdDeletePicturePointerDelete('p7', 17, options),
    ['DELETE', 'me/photos/17/p7'],
  ],
  [
    'a list repeats its key',
    () => conversations.apiUserV102MeConversationsOtherUserIdDelete(5, [3, 4]),
    ['DELETE', 'me/conversations/5?conversation_id_array_json=3&conversation_id_array_json=4'],
  ],
  [
    'in a body absent members are left out and null stays',
    () =>
      new client.LogApi(...bindingFor()).apiUserV102ReferencesIosPost({
        gclid: 'g',
        itunes_unique_vendor_identifier: undefined,
        full_url: '',
        unique_cookie_id: null,
        google_play_referrer: null,
      }),
    [
      'POST',
      'references/ios',
      '{"gclid":"g","full_url":"","unique_cookie_id":null,"google_play_referrer":null}',
    ],
  ],
  ['an absent body is {}', () => user.apiUserV102MePut(undefined, options), ['PUT', 'me', '{}']],
  [
    'an operation without a body sends none',
    () => new client.BoostApi(...bindingFor()).apiUserV102UseBoostPost(options),
    ['POST', 'use/boost'],
  ],
  [
    'two operations have an older address',
    () => new client.ProfileApi(...bindingFor()).apiUserV10UsersHarmonyGet(7),
    ['GET', `${HOST}/api/user/v10/users/harmony?other_user_id=7`],
  ],
])('%s', async (_, call, expected) => {
  // The body is written out even where a row has none, because toEqual compares array lengths and
  // requestOf returns three items.
  expect(await requestOf(call)).toEqual([expected[0], expected[1], expected[2]]);
});

test('a written body goes out as it is', async () => {
  const { apiUserV102LoginGooglePost } = client.LoginApiFactory(...bindingFor());
  // The double cast gets text past the body type. The outer blank, the quotes and the line break
  // would show any trimming or second JSON encoding.
  const text = ' plain "text"\n' as unknown as undefined;
  expect(await requestOf(() => apiUserV102LoginGooglePost(text))).toEqual([
    'POST',
    'login/google',
    ' plain "text"\n',
  ]);
});

// The code appears twice when given, in the query and as a form field before the file. When it is
// undefined, both disappear and FileData is the one field left.
test.each([
  ['with a code', 'C', '?auth_code=C', ['auth_code', 'FileData']],
  ['without one', undefined, '', ['FileData']],
])('a chat photo %s', async (_, code, query, fields) => {
  const append = jest.fn();
  // Records append calls and nothing else. It comes in through the configuration, so the global
  // FormData stays untouched.
  const formDataCtor = class {
    append = append;
  } as unknown as typeof FormData;
  const { apiUserV102MeConversationsReceiverUserIdPhotosPost: build } =
    client.ConversationsApiParamCreator(new Configuration({ formDataCtor }));
  // Both code arguments get the same value, so this test does not tell which of them feeds the
  // query and which the form.
  const request = await build(5, photo, code, code, options);
  // The builder returns an address without a host, although the options name a baseURL; the host
  // is joined on in a later layer.
  expect(request.url).toBe(`/api/user/v10.2/me/conversations/5/photos${query}`);
  expect(request.options.headers).toMatchObject({ 'Content-Type': 'multipart/form-data' });
  expect(append.mock.calls.map(([name]) => name)).toEqual(fields);
  expect(append).toHaveBeenLastCalledWith('FileData', photo);
});

test('headers: the key of secured operations, then the base options, then the call', async () => {
  const configuration = new Configuration({
    basePath: HOST,
    // The key may come asynchronously, and the function is told which header it is for. The echoed
    // name proves that it was asked for Authorization.
    apiKey: async (name) => `key for ${name}`,
    baseOptions: { headers: { 'x-a': 'base', 'x-b': 'base' } },
  });
  const headersOf = async (build: Promise<{ options: RequestOptions }>) =>
    (await build).options.headers;
  const log = client.LogApiParamCreator(configuration);
  const code = { track_code: 'c' };

  // toEqual allows no further headers. x-a survives from the base options, while x-b is in both
  // places and the call's value replaces "base".
  expect(
    await headersOf(log.apiUserV102LogsTrackCodesPost(code, { headers: { 'x-b': 'call' } })),
  ).toEqual({
    Authorization: 'key for Authorization',
    'Content-Type': 'application/json',
    'x-a': 'base',
    'x-b': 'call',
  });
  // An Authorization given with the call beats the configured key.
  expect(await headersOf(log.apiUserV102LogsTrackCodesPost(code, options))).toMatchObject({
    Authorization: 'Bearer token',
  });
  // This operation is declared with open, so the key is left out even though the configuration has
  // one.
  expect(
    await headersOf(
      log.apiUserV102LogsPostInstallIosPost({ itunes_unique_vendor_identifier: 'v' }),
    ),
  ).not.toHaveProperty('Authorization');
});

// The message names the parameter in camel case along with the operation. With several missing, as
// in the first row, just one is named; null counts as missing, as the second row shows.
test.each<[string, () => Promise<unknown>]>([
  [
    'Required parameter getProfilePointer was null or undefined when calling apiUserV102UsersViewedUserIdGet.',
    // @ts-expect-error both are required
    () => new client.ProfileApi(...bindingFor()).apiUserV102UsersViewedUserIdGet(),
  ],
  [
    'Required parameter otherUserId was null or undefined when calling apiUserV102MeConversationsOtherUserIdPost.',
    // @ts-expect-error the id is required
    () => conversations.apiUserV102MeConversationsOtherUserIdPost(null, undefined, options),
  ],
  [
    'Required parameter fileData was null or undefined when calling apiUserV102MePhotosPost.',
    // @ts-expect-error the file is required
    () => pictures.apiUserV102MePhotosPost(undefined, options),
  ],
])('%s', async (message, call) => {
  // toThrow with an error object compares messages, not classes, hence the second check, which
  // needs a fresh call.
  await expect(call()).rejects.toThrow(new RequiredError('', message));
  await expect(call()).rejects.toBeInstanceOf(RequiredError);
  expect(sent).toEqual([]);
});

// Percent-encoding leaves dots alone, and URL parsers drop a "." segment and go up one level on
// "..". Such a value therefore has to be refused before an address is made of it.
test.each(['.', '..'])('a path value of "%s" never climbs to another operation', async (value) => {
  await expect(winks.apiUserV102MeWinksWinkIdDelete(value, options)).rejects.toThrow('winkId');
  expect(sent).toEqual([]);
});

test('the address is that of the client, else of the configuration, else of the caller', async () => {
  const own = createHttpClient({ baseURL: 'https://own.example.com' });
  const { apiUserV102SwipeFilterGet: prepare } = client.SwipeApiFp(
    new Configuration({ basePath: HOST }),
  );
  // The first call fixes the arguments and resolves to a function that still needs a client and a
  // fallback address, so one prepared request can go out through both clients.
  const send = await prepare();
  await send(own, 'https://caller.example.com');
  await send(httpClient, 'https://caller.example.com');
  await new client.SwipeApi(
    undefined,
    'https://caller.example.com',
    httpClient,
  ).apiUserV102SwipeFilterGet();
  // The calls were awaited in turn, so the order is fixed. The first had all three addresses to
  // choose from, the second lacked the client's, and the third had the caller's alone.
  expect(sent.map((request) => new URL(request.url).host)).toEqual([
    'own.example.com',
    'api.example.com',
    'caller.example.com',
  ]);
});

// Never called: each line is a mistake that the types have to refuse.
void async function mistakes() {
  const { apiUserV102SwipeRightPost: build } = client.SwipeApiParamCreator();
  const { apiUserV102SwipeRightPost: prepare } = client.SwipeApiFp();
  const { apiUserV102SwipeRightPost: send } = client.SwipeApiFactory();
  // @ts-expect-error misspelt member, request builder
  await build({ swipe_pinter: 'p' });
  // @ts-expect-error misspelt member, ready request
  await prepare({ swipe_pinter: 'p' });
  // @ts-expect-error misspelt member, bound layer
  await send({ swipe_pinter: 'p' });
  // @ts-expect-error misspelt member, class
  await swipe.apiUserV102SwipeRightPost({ swipe_pinter: 'p' });
  // @ts-expect-error forgotten member
  await search.apiUserV102SearchRecordsPost({ search_record_name: 'n' }, options);
  // @ts-expect-error forgotten body
  await swipe.apiUserV102SwipeRightPost(options);
  // @ts-expect-error text for a number
  await swipe.apiUserV102SwipeMatchesGet('2', options);
  // @ts-expect-error id and pointer swapped
  await conversations.apiUserV102MeConversationsOtherUserIdGet(5, 'pointer', options);
  // @ts-expect-error one argument too many
  await winks.apiUserV102MeAllWinksSentDelete(5, options);
  // @ts-expect-error no such operation
  await winks.apiUserV102MeWinkGet(options);
  // @ts-expect-error the answer is what the call says, not what the reader hopes
  const answer: HttpResponse<string> = await winks.apiUserV102MeWinksGet<number>(1, options);
  return answer;
};
