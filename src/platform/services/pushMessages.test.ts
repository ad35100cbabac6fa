/*
 * Checks on Android that a launch message is given out once, even when a later start hands the
 * same press over again. The notifications library is replaced by a mock whose last press carries
 * the identifier in `mockLaunch`.
 */
import { Platform } from 'react-native';

const mockLaunch = { identifier: '' };
jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: () => {
    const content = { data: { type: 'ntf_new_message' } };
    // Built anew at each call, so it carries the identifier set last; with a null trigger the data
    // comes from `content`.
    return { notification: { request: { ...mockLaunch, trigger: null, content } } };
  },
}));

const { startPushMessages, pushMessages } =
  jest.requireActual<typeof import('./pushMessages')>('./pushMessages');

/** Starts the app by a press on this message, or from Android's list of recent apps, which hands it over again. */
async function launchBy(identifier: string) {
  mockLaunch.identifier = identifier;
  startPushMessages();
  const message = await pushMessages.takeLaunchMessage();
  // Taking the message clears the kept press, so a second take within one start finds nothing.
  expect(await pushMessages.takeLaunchMessage()).toBeUndefined();
  return message;
}

test('a message that was followed is not followed again at a later start', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(await launchBy('first')).toEqual({ type: 'ntf_new_message' });
  // The new start has filled the press again, so only the identifier kept in storage can hold it
  // back.
  expect(await launchBy('first')).toBeUndefined();
  expect(await launchBy('second')).toEqual({ type: 'ntf_new_message' });
});
