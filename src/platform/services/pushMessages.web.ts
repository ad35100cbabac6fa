/*
 * Plays the phone's push messages in a browser. Questions go to `askOutside`, which gives a test's
 * answer or the usual one, while listeners are put on the test control for the test to call.
 */
import type * as phone from './pushMessages';
import { askOutside, testControl } from './recorder';

type Listener = (data: phone.PushData) => void;

export const startPushMessages: typeof phone.startPushMessages = () => {};

/** Puts a listener where a test finds it. */
function follow(name: 'pushArrives' | 'pushIsPressed', listener: Listener) {
  // Looked up once, when following begins: a control set afterwards never gets this listener.
  const control = testControl();
  if (!control) return () => {};
  control[name] = listener;
  return () => {
    // If a second listener has replaced this one, stopping the first must leave the second in
    // place.
    if (control[name] === listener) control[name] = undefined;
  };
}

let launchIsTaken = false;

/** A phone on which the member has allowed messages, unless a test tells otherwise. */
export const pushMessages: typeof phone.pushMessages = {
  isAvailable: () => askOutside('push.isAvailable', [], true),
  isAllowed: async () => askOutside('push.isAllowed', [], true),
  ask: async (channelName) => askOutside('push.ask', [channelName], true),
  getToken: async () => askOutside('push.getToken', [], 'browser-push-token'),
  onMessage: (listener) => follow('pushArrives', listener),
  onPress: (listener) => follow('pushIsPressed', listener),
  async takeLaunchMessage() {
    if (launchIsTaken) return undefined;
    // Set before asking, so an answer that throws uses up the launch message too.
    launchIsTaken = true;
    return askOutside<phone.PushData | undefined>('push.takeLaunchMessage', [], undefined);
  },
  setBadge: (count) => askOutside('push.setBadge', [count], undefined),
  clear: () => askOutside('push.clear', [], undefined),
};
