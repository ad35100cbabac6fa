/*
 * Plays an app that is still inactive when askAndRead is called and becomes active afterwards, and
 * counts the permission requests before and after that change.
 */
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';

jest.mock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  getAdvertisingId: () => null,
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
}));
const { advertising } = jest.requireActual<typeof import('./advertising')>('./advertising');

test('the question about tracking waits until the app is in front, where the iPhone shows it', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'inactive';
  const answer = advertising.askAndRead();
  // One turn of the promise queue is enough for a request that didn't wait to show up in the next
  // check.
  await Promise.resolve();
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  // The last listener added is the one from whenInFront; calling it with 'active' lets the pending
  // question go on.
  follow.mock.lastCall?.[1]('active');
  await answer;
  expect(requestTrackingPermissionsAsync).toHaveBeenCalledTimes(1);
});
