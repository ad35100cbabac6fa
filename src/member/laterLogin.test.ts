import type { NetworkState } from '@/platform/device/network';
import { forgetLaterLogin, logInLater, noteTyping } from './laterLogin';

let mockRoute = 'Login';
jest.mock('@/navigation/router', () => ({
  router: { isReady: () => true, currentRoute: () => mockRoute },
}));
let mockListener: (state: NetworkState) => void = () => {};
jest.mock('@/platform/device/network', () => ({
  onNetworkChange: (listener: typeof mockListener) => {
    mockListener = listener;
    return () => {};
  },
}));
const networkIs = (isConnected: boolean) => mockListener({ isConnected, connectionType: 'wifi' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  forgetLaterLogin();
  jest.useRealTimers();
});

test('the stored login is tried when the network is back, once at a time, and only at the door', async () => {
  let answer = () => {};
  const logIn = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  const isWanted = logInLater(logIn);
  networkIs(true);
  networkIs(false);
  mockRoute = 'ForgetPassword';
  networkIs(true);
  expect(logIn).not.toHaveBeenCalled();

  mockRoute = 'Login';
  networkIs(true);
  networkIs(true);
  expect(logIn).toHaveBeenCalledTimes(1);
  answer();
  await Promise.resolve();
  await Promise.resolve();
  networkIs(true);
  expect(logIn).toHaveBeenCalledTimes(2);

  expect(isWanted()).toBe(true);
  forgetLaterLogin();
  expect(isWanted()).toBe(false);
});

test('a line that comes back unnoticed is found within 15 seconds, unless somebody types', async () => {
  const logIn = jest.fn(async () => {});
  logInLater(logIn);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(logIn).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(logIn).toHaveBeenCalledTimes(2);
  noteTyping();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(logIn).toHaveBeenCalledTimes(2);
});
