/*
 * Drives `LogoutTheUser` and `tellEarlierLogout` with the server, the storage or the clock faked
 * beneath them. Two things run side by side: the device forgets the member without waiting, and
 * the server is told, again if need be, with the bearer that the member had.
 */
import { api } from '@/api/api';
import { HttpError, network } from '@/api/httpClient';
import { facebook } from '@/platform/services/facebook';
import { secureStorage } from '@/platform/storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { defaultSession } from '@/store/slices/session';
import { store } from '@/store/store';
import { logIn } from '@/store/testMember';
import { SaveJWT } from './jwtStorage';
import { LogoutTheUser, tellEarlierLogout } from './logout';

afterEach(() => jest.restoreAllMocks());

test('a refused logout clears the member all the same, and runs once however often it is asked for', async () => {
  // A plain Error isn't a `QuillhavenError`, so `hasHeard` takes it for an answer and the server
  // isn't asked again.
  const request = jest.spyOn(api.authorization.post, 'Logout').mockRejectedValue(new Error('500'));
  jest.spyOn(storage, 'remove').mockRejectedValue(new Error('The disk is full'));
  logIn();
  SaveJWT('secret');
  await facebook.logIn([]);
  const leave = jest.fn(() => {
    expect(store.getState().session).toEqual(defaultSession());
    expect(store.getState().persisted.jwt).toBe('');
  });
  // The second call finds `running` set and gets the same promise; its own `leave` is dropped.
  await Promise.all([LogoutTheUser(leave), LogoutTheUser(leave)]);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenCalledTimes(1);
  expect(await facebook.currentAccess()).toBeNull();
});

test('a server that no word reaches hears of the logout later, unless somebody has come in', async () => {
  jest.useFakeTimers();
  const keep = jest.spyOn(secureStorage, 'set');
  const bearers: unknown[] = [];
  jest.spyOn(network, 'send').mockImplementation(async (request) => {
    if (/logout/.test(request.url)) bearers.push(request.headers.Authorization);
    throw new HttpError('Network error', request);
  });
  logIn();
  SaveJWT('secret');
  await LogoutTheUser(() => {});
  // The first try goes out at once and the second after 5 s. The next pause is 10 s, and 1002
  // comes in during it, so the loop ends before a third request.
  await jest.advanceTimersByTimeAsync(5_000);
  expect(bearers).toEqual(['Bearer secret', 'Bearer secret']);
  expect(keep).toHaveBeenCalledWith('untoldLogout', 'secret');
  logIn(1002);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(bearers).toHaveLength(2);
  // `restoreAllMocks` doesn't bring the real clock back.
  jest.useRealTimers();
});

test('a logout that the server had not heard of when the app was closed is told at the next start', async () => {
  const bearers: unknown[] = [];
  jest.spyOn(network, 'send').mockImplementation(async (config) => {
    bearers.push(config.headers.Authorization);
    return { status: 200, data: { result_code: 1 }, headers: {}, config };
  });
  jest.spyOn(secureStorage, 'get').mockResolvedValue('left behind');
  const remove = jest.spyOn(secureStorage, 'remove');
  await tellEarlierLogout();
  expect(bearers).toEqual(['Bearer left behind']);
  expect(remove).toHaveBeenCalledWith('untoldLogout');
});
