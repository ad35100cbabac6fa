import type { NetworkState } from '@/platform/device/network';
import { forgetLaterLogin, logInLater } from './laterLogin';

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

test('the stored login is tried when the network is back, once at a time, and only at the door', async () => {
  let answer = () => {};
  const logIn = jest.fn(
    (_isWanted: () => boolean) =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  logInLater(logIn);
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

  const isWanted = logIn.mock.lastCall?.[0];
  expect(isWanted?.()).toBe(true);
  forgetLaterLogin();
  expect(isWanted?.()).toBe(false);
});
