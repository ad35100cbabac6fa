/*
 * Runs calls from the registry end to end against a replaced `network.send`, and checks what a
 * member sees, what goes over the line and what the caller gets back. Most tests set the replies,
 * start a call and compare two shared logs: `seen` holds the visible events in their order,
 * `requests` the requests as they were sent. Both are emptied before each test, but the notes in
 * serviceCall.ts about unanswered requests outlive a test, so some tests clear them or acknowledge
 * an open alert. Tests that depend on waiting use fake timers and move the clock themselves.
 */
import { pause } from '@/platform/pause';
import { showAlert } from '@/platform/screen/dialogs';
import { GenerateSessionObjectWithMinimumValue } from '@/store/session';
import { store } from '@/store/store';
import { api } from '../api';
import type { QuillhavenError } from '../errors';
import { HttpError, type HttpRequest, network } from '../httpClient';
import { QuillhavenAPIInstance } from '../QuillhavenAPISetup';
import { forgetUnanswered, toldByCaller } from './serviceCall';
import { setSessionRenewal } from './sessionRenewal';

jest.mock('@/platform/screen/dialogs', () => ({ showAlert: jest.fn() }));

/**
 * A reply with a status comes back as a response, whatever the status. 'dropped' makes the request
 * throw without any response, which counts as unanswered.
 */
type Reply = { status: number; body?: unknown } | 'dropped';

let seen: string[] = [];
let requests: HttpRequest[] = [];

/** Answers the next requests as a server would, and notes what the member sees meanwhile. */
function answerWith(reply: Reply) {
  // The reply holds for every request until the next `answerWith`, so a call that sends twice gets
  // the same reply twice.
  jest.spyOn(network, 'send').mockImplementation(async (config) => {
    seen.push('request');
    requests.push(config);
    if (reply === 'dropped') throw new HttpError('Network error', config);
    return { status: reply.status, data: reply.body, headers: {}, config };
  });
}

/** Notes how the call ends, each time it does. */
function run(call: Promise<unknown>): Promise<QuillhavenError> {
  // Both handlers go into one `then`, so the error thrown after a success isn't caught by the
  // second handler. An unexpected success therefore rejects and fails the test; tests in which
  // success is allowed add a `catch` of their own.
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
  // Pressing the first button at once acknowledges the alert. Left open, an alert about a dropped
  // line would keep back the next one, also in later tests.
  jest.mocked(showAlert).mockImplementation(({ title, message, buttons }) => {
    seen.push(`told ${[title, message].filter(Boolean).join(' ')}`);
    buttons[0]?.onPress?.();
  });
});

/**
 * With `result_code` 0 even an answer with status 200 is a failure. Without a message the member
 * is shown the error id instead.
 */
const refusal = (error_detail_message?: string, error_code = 7) => ({
  result_code: 0,
  error_code,
  error_detail_message,
});
/**
 * The id ends in `_S` when the failing answer came with status 200 and an envelope, and in `_F`
 * when the request itself failed.
 */
const lineAlert = (id: string) =>
  `told Lütfen internete bağlı olduğunuzdan emin olunuz. (Hata kodu: ${id})`;
const codeAlert = (id: string) => `told Bir şeyler ters gitti! (Hata kodu: ${id})`;

// The two HTML pages end differently. The 502 page keeps its status and gives the general alert.
// The page with 200 is turned into an `HttpError` without a response, so it has status 0 and reads
// like a dropped line.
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
    lineAlert('P-10126_F'),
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
    lineAlert('P-10126_F'),
    { errorCode: -1, status: 0, payloadFromBackend: null },
  ],
])('%s is told once, after the loading bar has gone', async (_, reply, told, expected) => {
  answerWith(reply);
  const error = await run(api.pictures.put.MeProfilePhoto(3));
  // The order matters as much as the events: the loading bar is hidden as soon as the request
  // settles, before the failure is worked out, and the caller hears of it only after the alert.
  expect(seen).toEqual(['loading', 'request', 'hidden', told, 'rejected']);
  expect(error).toMatchObject({ name: 'QuillhavenError', ...expected });
});

/**
 * The code 3169 silences the Facebook call only when the request itself failed, as with this
 * status 400. The same body with status 200 is told, which the table below checks as well.
 */
const expired = { status: 400, body: refusal('Connect again.', 3169) };
// Each row gives the call, the reply and the full list of events. Text '1' fails because
// `result_code` is compared strictly with the number 1, and `items: null` fails because that call
// needs its items. The id '..' is rejected while the request is being built: the loading bar has
// already been shown, but no 'request' follows.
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

test('a line that is down is told once, until that is acknowledged', async () => {
  const acknowledge: (() => void)[] = [];
  // Keeps the button presses instead of carrying them out, so the alert stays open until the test
  // acknowledges it.
  jest.mocked(showAlert).mockImplementation(({ buttons }) => {
    acknowledge.push(() => buttons[0]?.onPress?.());
  });
  answerWith('dropped');
  const calls = [api.winks.post.MeWinks, api.block.post.MeBlocks, api.winks.post.MeWinks];
  // The calls run one after another and are of two kinds, yet one alert stands for all three
  // failures: the open alert is shared between kinds of calls.
  for (const call of calls) await run(call('pointer'));
  expect(acknowledge).toHaveLength(1);
  acknowledge[0]?.();
  await run(api.winks.post.MeWinks('pointer'));
  expect(acknowledge).toHaveLength(2);
  // Closes the second alert too, as an open one would swallow the alerts that later tests expect.
  acknowledge[1]?.();
});

test('gives each screen what it reads', async () => {
  const data = { session: { profile: {} }, active_ab_test: '' };
  // One body serves all the reads below, so the differences between the results come from what
  // each call takes out of it.
  answerWith({ status: 200, body: { result_code: 1, data, items: [] } });
  expect(await api.session.get.Session()).toBe(data.session);
  expect(await api.session.get.LoginSession()).toBe(data);
  expect(await api.swipe.post.SwipeCandidates()).toEqual([]);
  expect(await api.swipe.get.SwipeMatches()).toEqual({ data, items: [] });
  expect(await api.winks.post.MeWinks('pointer')).toBe(true);
  expect(await api.winks.get.MeWinks()).toMatchObject({ result_code: 1, items: [] });
});

test('waits 20 seconds for an answer, and 30 for any movement of an upload', async () => {
  answerWith({ status: 200, body: { result_code: 1 } });
  await api.pictures.put.MeProfilePhoto(3);
  const photo = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' };
  await api.pictures.post.MePhotos(photo, async () => false);
  expect(requests.map(({ timeout }) => timeout)).toEqual([20_000, 30_000]);
});

test('what may have arrived goes under the same name again, and only that', async () => {
  const lost: Reply = 'dropped';
  const refused: Reply = { status: 200, body: refusal('No.') };
  const sent: Reply = { status: 200, body: { result_code: 1 } };
  // The flag says whether the request has the same name as the one just before it. A lost request
  // and the 502 page leave the note in place, so the name is used again; the refusal is an
  // envelope and clears it. Only the last contents of each kind are noted, so 'b' displaces 'a',
  // and the next 'a' gets a new name.
  const presses: [text: string, reply: Reply, isRepetition: boolean][] = [
    ['a', lost, false],
    ['a', { status: 502, body: '<html>Bad gateway</html>' }, true],
    ['a', refused, true],
    ['a', lost, false],
    ['b', lost, false],
    ['a', sent, false],
    ['a', sent, false],
  ];
  for (const [text, reply] of presses) {
    answerWith(reply);
    await run(api.app.post.RateUsNegativeFeedback(text)).catch(() => {});
  }
  const names = requests.map(({ headers }) => headers['x-uuid']);
  expect(names.map((name, index) => index > 0 && name === names[index - 1])).toEqual(
    presses.map(([, , isRepetition]) => isRepetition),
  );
});

test('what is sent again before the answer has come goes under the same name', async () => {
  answerWith({ status: 200, body: { result_code: 1 } });
  const send = () => api.app.post.RateUsNegativeFeedback('a');
  // Both calls start before either is answered. The second looks for a note when it begins, so the
  // first must have stored its name by then.
  await Promise.all([send(), send()]);
  // By now an answer has removed the note, so the same text counts as a new request.
  await send();
  const [first, second, third] = requests.map(({ headers }) => headers['x-uuid']);
  expect(second).toBe(first);
  expect(third).not.toBe(first);
});

test('a like is sent again by itself while nothing comes back, as the same one', async () => {
  jest.useFakeTimers();
  // The request numbered `answered` is the first to succeed. With 3, two attempts fail and the
  // third resolves; with 100, no attempt succeeds within the time. The result is the number of
  // different names used, which has to be 1.
  const press = async (answered: number) => {
    requests = [];
    jest.spyOn(network, 'send').mockImplementation(async (config) => {
      requests.push(config);
      if (requests.length < answered) throw new HttpError('Network error', config);
      const data = { result_code: 1, data: { is_match: true } };
      return { status: 200, data, headers: {}, config };
    });
    const call = run(api.swipe.post.SwipeRight('a')).catch(() => {});
    // Fake time has to move while the call is pending, since the repetitions wait on timers. 20
    // seconds is long enough for the call to give up.
    await jest.advanceTimersByTimeAsync(20_000);
    await call;
    return new Set(requests.map(({ headers }) => headers['x-uuid'])).size;
  };
  expect(await press(3)).toBe(1);
  expect(seen).toEqual(['resolved {"is_match":true}']);
  seen = [];
  expect(await press(100)).toBe(1);
  expect(seen).toEqual([lineAlert('P-10202_F'), 'rejected']);
  jest.useRealTimers();
});

test('nothing that was sent is remembered beyond the login', async () => {
  const send = () => api.app.post.RateUsNegativeFeedback('a');
  answerWith('dropped');
  await run(send()).catch(() => {});
  // Without this the second call would find the same contents still unanswered and go out under
  // the old name.
  forgetUnanswered();
  answerWith({ status: 200, body: { result_code: 1 } });
  await send();
  const [before, after] = requests.map(({ headers }) => headers['x-uuid']);
  expect(after).not.toBe(before);
});

test('sends the reasons of an account deletion in the query, also when some are missing', async () => {
  answerWith({ status: 200, body: { result_code: 1 } });
  await api.user.delete.Me('p+1', true, undefined, undefined, undefined, undefined, undefined);
  // The plus sign must be encoded, because a bare one in a query can be read as a space. The `$`
  // proves that the missing reasons leave no empty parameters behind.
  expect(requests[0]?.url).toMatch(/\/me\?password=p%2B1&togetherness_find_here=true$/);
});

describe('a session that the server has ended', () => {
  const ended = { status: 401, body: refusal('Please log in again.', 1999) };
  const answered = { status: 200, body: { result_code: 1 } };
  const logIn = (userId: number) =>
    store.dispatch({ type: 'SaveSession', object: GenerateSessionObjectWithMinimumValue(userId) });
  /** The server knows this session and no other. */
  function accept(jwt: string) {
    // The token is judged at the moment of each request, so a repeated call gets through only if
    // its headers were built anew after the renewal.
    jest.spyOn(network, 'send').mockImplementation(async (config) => {
      const isKnown = config.headers.Authorization === `Bearer ${jwt}`;
      seen.push(isKnown ? 'done' : 'refused');
      const { status, body } = isKnown ? answered : ended;
      return { status, data: body, headers: {}, config };
    });
  }
  beforeEach(() => {
    // Every test here starts with a logged-in member whose token 'old' is refused, so the first
    // request leads to a renewal.
    logIn(1001);
    QuillhavenAPIInstance.changeAccessToken('old');
    accept('new');
  });
  afterEach(() => store.dispatch({ type: 'ClearStorage', object: false }));

  test('is renewed once for all calls, unseen, and each call is sent again', async () => {
    const renew = jest.fn(async () => QuillhavenAPIInstance.changeAccessToken('new'));
    setSessionRenewal(renew);
    await Promise.all([api.winks.post.MeWinks('a'), api.swipe.post.SwipeRight('b')]);
    expect(renew).toHaveBeenCalledTimes(1);
    // Both refusals come before either repetition, which shows that the two calls waited for the
    // same renewal.
    expect(seen.filter((event) => !/loading|hidden/.test(event))).toEqual([
      'refused',
      'refused',
      'done',
      'done',
    ]);
  });

  test('isn’t renewed again for a refusal that comes late', async () => {
    const renew = jest.fn(async () => QuillhavenAPIInstance.changeAccessToken('new'));
    setSessionRenewal(renew);
    // This is the mock itself. Its one-off implementation is used up by the first request, so
    // calling `answer` inside it falls through to the one set by `accept`.
    const answer = network.send;
    let refuseLate = () => {};
    jest.spyOn(network, 'send').mockImplementationOnce(async (config) => {
      // The refusal is decided now, with the old token, and only its delivery is held back.
      const refusal = answer(config);
      await new Promise<void>((resolve) => {
        refuseLate = resolve;
      });
      return refusal;
    });
    const late = api.swipe.post.SwipeRight('b');
    // This call is refused, renews the session and succeeds while the other still waits. When the
    // late refusal arrives the token has already changed, so that call only has to be sent again.
    await api.winks.post.MeWinks('a');
    refuseLate();
    await late;
    expect(renew).toHaveBeenCalledTimes(1);
  });

  test('that stays ended is told to nobody once the member is out', async () => {
    // Clearing the session changes the user id from the one noted when the call began, and that
    // silences the alert.
    setSessionRenewal(async () => {
      store.dispatch({ type: 'ClearStorage', object: false });
      throw new Error('refused');
    });
    await run(api.swipe.post.SwipeRight('b'));
    expect(seen).toEqual(['refused', 'rejected']);
  });

  test('never sends what one member wanted in the name of the next', async () => {
    // The renewal succeeds, but for member 1002, while the like belongs to 1001. The missing
    // 'done' shows that it wasn't sent again with the new token.
    setSessionRenewal(async () => {
      logIn(1002);
      QuillhavenAPIInstance.changeAccessToken('new');
    });
    await run(api.swipe.post.SwipeRight('b'));
    expect(seen).toEqual(['refused', 'rejected']);
  });
});

describe('a boost without an answer', () => {
  const unanswered = lineAlert('P-10015_F');
  /** The inventory as the server tells it, again and again; nothing while the line is down. */
  const inventories: (number | undefined)[] = [];
  const holds = (remaining_boosts: number) =>
    store.dispatch({
      type: 'SET_USER_INVENTORY_STATUS',
      object: { ...store.getState().temporaryAppState.userInventory, remaining_boosts },
    });
  let answersBoost: (config: HttpRequest) => Promise<never>;
  beforeEach(() => {
    jest.useFakeTimers();
    // Earlier tests leave boosts unanswered, and their names would otherwise be used again here.
    forgetUnanswered();
    holds(3);
    jest.spyOn(network, 'send').mockImplementation(async (config) => {
      // Only the boost itself is a POST and gets recorded. Other requests are taken as readings of
      // the inventory.
      if (config.method === 'POST') {
        requests.push(config);
        return answersBoost(config);
      }
      // The last entry is never removed, so it repeats: [3, 2] is read as 3, 2, 2 and so on. An
      // `undefined` entry makes that one reading fail.
      const remaining_boosts = inventories.length > 1 ? inventories.shift() : inventories[0];
      if (remaining_boosts === undefined) throw new HttpError('Network error', config);
      const data = { result_code: 1, data: { remaining_boosts } };
      return { status: 200, data, headers: {}, config };
    });
  });
  afterEach(() => jest.useRealTimers());

  const loses = async (config: HttpRequest) => {
    throw new HttpError('Network error', config);
  };
  // Holds the request for its whole timeout before it fails, unlike `loses`, which fails at once.
  const isSilent = async (config: HttpRequest) => {
    await pause(config.timeout);
    return loses(config);
  };
  const isGiven = ['resolved true'];
  const isFailed = [unanswered, 'rejected'];

  // The columns are how the boost request ends, the inventory readings, the time of the outcome in
  // milliseconds and the events. The store starts with 3 boosts, so a reading of 2 proves that the
  // boost was given, even though its own request failed.
  test.each<[string, typeof loses, (number | undefined)[], number, string[]]>([
    ['that was given is known while its answer is awaited', isSilent, [3, 2], 20_000, isGiven],
    ['that was given, over a line that breaks', loses, [3, undefined, 2], 10_000, isGiven],
    ['that never arrived', loses, [3], 20_000, isFailed],
    ['that never arrived, and nobody says so', isSilent, [3], 20_000, isFailed],
    ['that can’t be asked about', isSilent, [undefined], 40_000, isFailed],
  ])('%s', async (_, answers, told, wait, expected) => {
    answersBoost = answers;
    // Changes the array in place, because the mocked `send` reads this same one.
    inventories.splice(0, inventories.length, ...told);
    const call = run(api.boost.post.UseBoost()).catch(() => {});
    // Stops 100 ms before the expected time, when nothing may have been told yet, and then goes
    // 100 ms past it. The outcome must fall between the two.
    await jest.advanceTimersByTimeAsync(wait - 100);
    const early = seen.filter((event) => !/loading|hidden/.test(event));
    await jest.advanceTimersByTimeAsync(200);
    await call;
    expect(early).toEqual([]);
    expect(seen.filter((event) => !/loading|hidden/.test(event))).toEqual(expected);
  });

  test('is the same one when it is tried again, and the next one is another', async () => {
    answersBoost = loses;
    const press = async (left: number) => {
      inventories.splice(0, inventories.length, left);
      const call = run(api.boost.post.UseBoost()).catch(() => {});
      await jest.advanceTimersByTimeAsync(30_000);
      await call;
    };
    // The store and the inventory both say 3, so this press and the next fail alike and remain the
    // same unanswered boost.
    await press(3);
    await press(3);
    // It came late, after it was told as failed: the next press means another one.
    holds(2);
    await press(1);
    holds(1);
    await press(0);
    const names = requests.map(({ headers }) => headers['x-uuid']);
    expect(names[1]).toBe(names[0]);
    // The first two presses share a name, and the presses after `holds(2)` and `holds(1)` bring
    // one each, which makes three.
    expect(new Set(names).size).toBe(3);
  });
});
