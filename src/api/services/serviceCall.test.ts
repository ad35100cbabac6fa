import { showAlert } from '@/platform/screen/dialogs';
import { store } from '@/store/store';
import { api } from '../api';
import type { QuillhavenError } from '../errors';
import { HttpError, type HttpRequest, network } from '../httpClient';
import { toldByCaller } from './serviceCall';

jest.mock('@/platform/screen/dialogs', () => ({ showAlert: jest.fn() }));

type Reply = { status: number; body?: unknown } | 'dropped';

let seen: string[] = [];
let requests: HttpRequest[] = [];

/** Answers the next requests as a server would, and notes what the member sees meanwhile. */
function answerWith(reply: Reply) {
  jest.spyOn(network, 'send').mockImplementation(async (config) => {
    seen.push('request');
    requests.push(config);
    if (reply === 'dropped') throw new HttpError('Network error', config);
    return { status: reply.status, data: reply.body, headers: {}, config };
  });
}

/** Notes how the call ends, each time it does. */
function run(call: Promise<unknown>): Promise<QuillhavenError> {
  return call.then(
    (value) => {
      seen.push(`resolved ${JSON.stringify(value)}`);
      throw new Error('The call should have failed.');
    },
    (error) => {
      seen.push('rejected');
      return error;
    },
  );
}

beforeEach(() => {
  seen = [];
  requests = [];
  store.dispatch({
    type: 'FunctionsHeaderLoading',
    object: { showLoading: () => seen.push('loading'), hideLoading: () => seen.push('hidden') },
  });
  jest.mocked(showAlert).mockImplementation(({ title, message }) => {
    seen.push(`told ${[title, message].filter(Boolean).join(' ')}`);
  });
});

const refusal = (error_detail_message?: string, error_code = 7) => ({
  result_code: 0,
  error_code,
  error_detail_message,
});
const codeAlert = (id: string) => `told Bir şeyler ters gitti! (Hata kodu: ${id})`;

test.each<[string, Reply, string, Partial<QuillhavenError>]>([
  [
    'a refusal with a message',
    { status: 200, body: refusal('Too small.') },
    'told Too small.',
    { errorCode: 7, status: 200, message: 'Too small.' },
  ],
  [
    'a refusal without one',
    { status: 200, body: refusal() },
    codeAlert('P-10126_S'),
    { errorCode: 7, status: 200, message: '' },
  ],
  [
    'a server error with a message',
    { status: 500, body: refusal('Try later.', 0) },
    'told Try later.',
    { errorCode: -1, status: 500, message: 'Try later.' },
  ],
  [
    'a dropped connection',
    'dropped',
    codeAlert('P-10126_F'),
    { errorCode: -1, status: 0, message: '', payloadFromBackend: null },
  ],
  [
    'a page of somebody else',
    { status: 502, body: '<html>Bad gateway</html>' },
    codeAlert('P-10126_F'),
    { errorCode: -1, status: 502 },
  ],
  [
    'the sign-in page of a public network',
    { status: 200, body: '<html>Welcome</html>' },
    codeAlert('P-10126_F'),
    { errorCode: -1, status: 0, payloadFromBackend: null },
  ],
])('%s is told once, after the loading bar has gone', async (_, reply, told, expected) => {
  answerWith(reply);
  const error = await run(api.pictures.put.MeProfilePhoto(3));
  expect(seen).toEqual(['loading', 'request', 'hidden', told, 'rejected']);
  expect(error).toMatchObject({ name: 'QuillhavenError', ...expected });
});

const expired = { status: 400, body: refusal('Connect again.', 3169) };
test.each<[string, () => Promise<unknown>, Reply, string[]]>([
  ['silenced', api.count.get.MeCounts, 'dropped', ['request', 'rejected']],
  [
    'told by the caller',
    api.swipe.post.SwipeUndo,
    { status: 200, body: refusal('Nothing to undo.') },
    ['loading', 'request', 'hidden', 'rejected'],
  ],
  [
    'kept for the screen that shows it',
    () => toldByCaller(() => api.winks.get.MeWinks()),
    'dropped',
    ['loading', 'request', 'hidden', 'rejected'],
  ],
  [
    'silenced by its code',
    () => api.socialNetworks.post.MeConnectsFacebook('token'),
    expired,
    ['loading', 'request', 'hidden', 'rejected'],
  ],
  [
    'told in spite of that code, as the server refused in the usual way',
    () => api.socialNetworks.post.MeConnectsFacebook('token'),
    { ...expired, status: 200 },
    ['loading', 'request', 'hidden', 'told Connect again.', 'rejected'],
  ],
  [
    'told without a loading bar',
    api.swipe.post.SwipeRight,
    { status: 200, body: refusal() },
    ['request', codeAlert('P-10202_S'), 'rejected'],
  ],
  [
    'a successful answer that lacks what the screen needs',
    api.questions.get.QuestionsAboutDetail,
    { status: 200, body: { result_code: 1, items: null } },
    ['loading', 'request', 'hidden', codeAlert('P-10142_S'), 'rejected'],
  ],
  [
    'success written as text',
    api.boost.post.UseBoost,
    { status: 200, body: { result_code: '1' } },
    ['loading', 'request', 'hidden', codeAlert('P-10015_S'), 'rejected'],
  ],
  [
    'an id that would climb up the path, so nothing is sent',
    () => api.search.delete.SearchRecordsRecordId('..' as unknown as number),
    'dropped',
    ['loading', 'hidden', codeAlert('P-10168_F'), 'rejected'],
  ],
])('a failure: %s', async (_, call, reply, expected) => {
  answerWith(reply);
  await run(call());
  expect(seen).toEqual(expected);
});

test('gives each screen what it reads', async () => {
  const data = { session: { profile: {} }, active_ab_test: '' };
  answerWith({ status: 200, body: { result_code: 1, data, items: [] } });
  expect(await api.session.get.Session()).toBe(data.session);
  expect(await api.session.get.LoginSession()).toBe(data);
  expect(await api.swipe.post.SwipeCandidates()).toEqual([]);
  expect(await api.swipe.get.SwipeMatches()).toEqual({ data, items: [] });
  expect(await api.winks.post.MeWinks('pointer')).toBe(true);
  expect(await api.winks.get.MeWinks()).toMatchObject({ result_code: 1, items: [] });
});

test('waits 20 seconds for an answer, but as long as it takes for an upload', async () => {
  answerWith({ status: 200, body: { result_code: 1 } });
  await api.pictures.put.MeProfilePhoto(3);
  await api.pictures.post.MePhotos({ uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' });
  expect(requests.map(({ timeout }) => timeout)).toEqual([20_000, 0]);
});

test('sends the reasons of an account deletion in the query, also when some are missing', async () => {
  answerWith({ status: 200, body: { result_code: 1 } });
  await api.user.delete.Me('p+1', true, undefined, undefined, undefined, undefined, undefined);
  expect(requests[0]?.url).toMatch(/\/me\?password=p%2B1&togetherness_find_here=true$/);
});
