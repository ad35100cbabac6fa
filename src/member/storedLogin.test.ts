/*
 * Follows a start from the question asked ahead, askSessionAhead, to its end in logInByItself. The
 * server calls are spied on and the clock is faked, so the tests can lose, delay or refuse answers
 * and move through the waits of storedLogin.ts. Where a start ends is read from the mocked
 * navigation and the member's id.
 */
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import type { SessionAnswer } from '@/api/records';
import { NavigateAfterLogin, NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';
import { secureStorage } from '@/platform/storage/secureStorage';
import { GetUserId } from '@/store/session';
import { logOut, sessionOf } from '@/store/testMember';
import { SaveJWT } from './jwtStorage';
import { forgetLaterLogin } from './laterLogin';
import { askSessionAhead, logInByItself } from './storedLogin';

jest.mock('@/navigation/NavigationFunctions');
// The listener is never called, so no change of the network sets off a try of its own.
jest.mock('@/platform/device/network', () => ({ onNetworkChange: () => () => {} }));

/**
 * Status 0 plays an answer that got lost, which is asked for again; 401 plays a refusal.
 */
const failure = (status: number) =>
  new QuillhavenError({
    rawError: null,
    errorCode: -1,
    status,
    message: '',
    payloadFromBackend: null,
    errorObject: { title: '', error: new Error(), extra: null },
  });
const sessionAnswer = (userId: number): SessionAnswer => ({
  session: sessionOf(userId),
  active_ab_test: '',
});

const askSession = jest.spyOn(api.session.get, 'LoginSession');
const askWithToken = jest.spyOn(api.login.post, 'LoginAccessToken');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  logOut();
  // By default the session is granted to member 1001 and the token login is refused, so a test
  // that gets in has done so through the session.
  askSession.mockReset().mockResolvedValue(sessionAnswer(1001));
  askWithToken.mockReset().mockRejectedValue(failure(401));
  jest.spyOn(secureStorage, 'get').mockResolvedValue('token');
  SaveJWT('jwt');
});
afterEach(() => {
  // Ends the later tries that a start left waiting at the entry screens.
  forgetLaterLogin();
  jest.useRealTimers();
});

const nothing = () => {};
/** What happens between the early question and the end of the check for updates, and how often it is asked in all. */
const meanwhile: Record<string, [answer: () => unknown, wait: () => unknown, asked: number]> = {
  'an answer is taken': [() => Promise.resolve(sessionAnswer(1001)), nothing, 1],
  'a failure without an answer is asked anew': [() => Promise.reject(failure(0)), nothing, 2],
  'silence is asked anew': [
    () => new Promise(nothing),
    () => jest.advanceTimersByTimeAsync(5000),
    2,
  ],
  'an answer that has grown old is asked anew': [
    () => Promise.resolve(sessionAnswer(1002)),
    () => jest.advanceTimersByTimeAsync(60_000),
    2,
  ],
  'the answer for another member is asked anew': [
    () => Promise.resolve(sessionAnswer(1002)),
    () => SaveJWT('of another member'),
    2,
  ],
};
test.each(Object.entries(meanwhile))(
  'asked for the session ahead, %s',
  async (_, [answer, wait, asked]) => {
    // Holds for the early question alone. A second one gets the default answer for 1001, so an
    // early answer for 1002 that was wrongly used would show in the id.
    askSession.mockImplementationOnce(answer as typeof api.session.get.LoginSession);
    const early = askSessionAhead();
    // Both 5,000 and 60,000 ms lie beyond the 4,500 that an early question may be old.
    await wait();
    // Nothing shows before the start goes on: a required update may still stop it.
    expect(GetUserId()).toBeLessThanOrEqual(0);
    await logInByItself(early);
    expect(GetUserId()).toBe(1001);
    expect(NavigateAfterLogin).toHaveBeenCalledTimes(1);
    expect(askSession).toHaveBeenCalledTimes(asked);
    expect(askWithToken).not.toHaveBeenCalled();
  },
);

test('a session that is refused ahead is not asked for again: the stored login decides', async () => {
  // A 401 counts as an answer, so there is no new try: the stored login is used, is refused with
  // 401 too, and the entry screens open.
  askSession.mockRejectedValueOnce(failure(401));
  await logInByItself(askSessionAhead());
  expect(askSession).toHaveBeenCalledTimes(1);
  expect(askWithToken).toHaveBeenCalledTimes(1);
  expect(NavigateToLandingOrLogin).toHaveBeenCalledTimes(1);
});

test('answers that get lost send nobody to the entry screens, unless they all do', async () => {
  const start = async (lost: number) => {
    // With three lost, the early question and its immediate repeat fail, then the try after 1,000
    // ms; the one after 2,000 more gets through, at 3,000 of the 5,000 ms. With ten, all four
    // questions are lost.
    for (let count = 0; count < lost; count += 1) askSession.mockRejectedValueOnce(failure(0));
    const isOver = logInByItself(askSessionAhead());
    await jest.advanceTimersByTimeAsync(5_000);
    await isOver;
  };
  await start(3);
  expect(NavigateAfterLogin).toHaveBeenCalledTimes(1);
  expect(NavigateToLandingOrLogin).not.toHaveBeenCalled();
  logOut();
  SaveJWT('jwt');
  await start(10);
  expect(NavigateToLandingOrLogin).toHaveBeenCalledTimes(1);
});

test('an early answer that comes after all leaves alone whoever has logged in meanwhile', async () => {
  let answerLate = nothing;
  askSession.mockReturnValueOnce(
    new Promise((resolve) => {
      answerLate = () => resolve(sessionAnswer(1001));
    }),
  );
  const start = logInByItself(askSessionAhead());
  // The early question hangs, so the start's patience of 15,000 ms runs out and the entry screens
  // open.
  await jest.advanceTimersByTimeAsync(15_000);
  await start;
  expect(NavigateToLandingOrLogin).toHaveBeenCalledTimes(1);
  // Withdraws the waiting login, after which the late answer no longer counts and must be dropped
  // before it is saved.
  forgetLaterLogin();
  answerLate();
  // Moves no time, but lets the callbacks of the late answer run before the checks.
  await jest.advanceTimersByTimeAsync(0);
  expect(NavigateAfterLogin).not.toHaveBeenCalled();
  expect(GetUserId()).toBeLessThanOrEqual(0);
});
