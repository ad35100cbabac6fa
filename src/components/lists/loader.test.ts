/*
 * Plays short scripts against createLoader and compares the last state it drew. Requests stay open
 * until a step answers them by number, so a script can let them overtake each other, get lost or
 * arrive after the screen or the member has gone. Time and the network are under the script's
 * control as well: timers are faked, and a mocked onNetworkChange passes on what the steps say
 * about the line.
 */
import { QuillhavenError } from '@/api/errors';
import * as network from '@/platform/device/network';
import { createListeners } from '@/platform/listeners';
import { logIn, logOut } from '@/store/testMember';
import { createLoader, type Loaded } from './loader';
import { type ListAnswer, pageBefore } from './useList';

type Place = { tab: string; page: number };
type Answer = ListAnswer<string>;
type Request = { answer: (rows: string) => void; fail: (error: Error) => void };

/**
 * Two kinds of failure, which the loader has to tell apart: after a refusal it doesn't try again
 * by itself when time passes, after silence it does.
 */
const refusal = new QuillhavenError({ status: 200, message: 'no' } as never);
const silence = new QuillhavenError({ status: 0, message: '' } as never);

function setUp(keepsShown = false) {
  const requests: Request[] = [];
  // Holds the latest state only; the scripts judge where the loader ends, not what it drew on the
  // way.
  const seen: { state?: Loaded<Place, Answer> } = {};
  const loader = createLoader<Place, Answer>(
    { tab: 'a', page: 1 },
    {
      // Keeps the promise open and stores its two ends. Requests are numbered in the order they
      // are made, whatever their tab or page: after "a1", "b1", "a1", the answer "3: y" is for the
      // second opening of a1.
      load: () =>
        new Promise((resolve, fail) => {
          // What follows the colon becomes a single row, even with a space in it, and nothing at
          // all becomes an empty list.
          const answer = (rows: string) =>
            resolve({ items: rows === '' ? [] : [rows], data: {} } as unknown as Answer);
          requests.push({ answer, fail });
        }),
      draw: (state) => {
        seen.state = state;
      },
      keepsShown,
      leadsTo: pageBefore,
    },
  );
  return { loader, requests, seen };
}

/**
 * Lets the promise callbacks run that follow a step. Faked timers don't hold them back, but a
 * chain longer than eight turns would need a higher number here.
 */
const settle = async () => {
  for (let turn = 0; turn < 8; turn += 1) await Promise.resolve();
};

/**
 * Rows are shown and their reload has got lost. Two requests are used up, so the next try is
 * number 3.
 */
const lost = ['a1', '1: x', 'reload', '2!'];

/**
 * Steps: "a2" opens a tab's page, "reload" loads again, "close" is the screen going, "leave" the member; "1: x y"
 * answers the first request, "1!" loses it and "1?" refuses it; "wait" are three seconds. The last column is what is
 * shown: place, phase and rows.
 */
test.each([
  ['rows come', ['a1', '1: x'], 'a1 loaded x'],
  ['an empty list is loaded, too', ['a1', '1:'], 'a1 loaded'],
  ['a first failure is shown', ['a1', '1!'], 'a1 failed'],
  ['a failed place is tried again', ['a1', '1!', 'reload'], 'a1 loading'],
  ['the same place is asked for once', ['a1', 'a1', '2: x'], 'a1 loading'],
  ['another tab begins anew', ['a1', '1: x', 'b1'], 'b1 loading'],
  ['another page begins anew', ['a1', '1: x', 'a2'], 'a2 loading'],
  ['an answer for an earlier tab is dropped', ['a1', 'b1', '1: x'], 'b1 loading'],
  ['also when the tab is open again', ['a1', 'b1', 'a1', '1: x', '3: y'], 'a1 loaded y'],
  ['a failure of an earlier tab is dropped', ['a1', 'b1', '1!'], 'b1 loading'],
  ['a reload keeps what is shown', ['a1', '1: x', 'reload'], 'a1 loaded x'],
  ['also when it fails', ['a1', '1: x', 'reload', '2!'], 'a1 loaded x'],
  ['the newest answer wins', ['a1', 'reload', 'reload', '2: y', '1: x'], 'a1 loaded y'],
  ['an older answer is better than none', ['a1', 'reload', '2!', '1: x'], 'a1 loaded x'],
  ['a failure waits for the newer request', ['a1', 'reload', '1!'], 'a1 loading'],
  ['a page that is empty leads to the one before', ['a3', '1:', '2:', '3: x'], 'a1 loaded x'],
  ['and from there to the first', ['a99', '1:', '2:', '3: x'], 'a1 loaded x'],
  ['a page that got empty too', ['a2', '1: x', 'reload', '2:', '3: y'], 'a1 loaded y'],
  ['and stays until then', ['a2', '1: x', 'reload', '2:'], 'a2 loaded x'],
  ['its own page can be opened again', ['a2', '1:', '2: x', 'a2', '3: y'], 'a2 loaded y'],
  ['nothing comes after the screen has gone', ['a1', 'close', '1: x', 'reload'], 'a1 loading'],
  ['nor for a member who has left', ['a1', 'leave', '1: x'], 'a1 loading'],
  ['kept rows stay for another page', ['keep', 'a1', '1: x', 'a2'], 'a1 loaded x'],
  ['until it is there', ['keep', 'a1', '1: x', 'a2', '2: y'], 'a2 loaded y'],
  [
    'and when it fails, to be turned again',
    ['keep', 'a1', '1: x', 'a2', '2!', 'a2', '3: y'],
    'a2 loaded y',
  ],
  [
    'they are reloaded after that failure',
    ['keep', 'a1', '1: x', 'a2', '2!', 'reload', '3: y'],
    'a1 loaded y',
  ],
  ['a lost reload is tried again', [...lost, 'wait', '3: y'], 'a1 loaded y'],
  ['and again, after a longer pause', [...lost, 'wait', '3!', 'wait', '4: y'], 'a1 loaded x'],
  ['until it works', [...lost, 'wait', '3!', 'wait', 'wait', '4: y'], 'a1 loaded y'],
  ['or until the line is back', [...lost, 'offline', 'online', '3: y'], 'a1 loaded y'],
  ['not after a refusal', ['a1', '1: x', 'reload', '2?', 'wait', '3: y'], 'a1 loaded x'],
  ['nor when the screen has gone', [...lost, 'close', 'wait', 'online', '3: y'], 'a1 loaded x'],
  ['nor for the next member', [...lost, 'leave', 'wait', '3: y'], 'a1 loaded x'],
  ['what got lost at first is tried again, too', ['a1', '1!', 'wait', '2: x'], 'a1 loaded x'],
  ['a first refusal stays', ['a1', '1?', 'wait', '2: x'], 'a1 failed'],
  ['until the line is back', ['a1', 'offline', '1?', 'online', '2: x'], 'a1 loaded x'],
  ['back before it is there', ['keep', 'a1', '1: x', 'a2', 'a1', '2: y'], 'a1 loaded x'],
])('%s', async (_name, steps, shown) => {
  jest.useFakeTimers();
  let isConnected = true;
  const listeners = createListeners();
  // Tells a new listener the present state at once and again at each change. It has to be in place
  // before setUp creates the loader.
  jest.spyOn(network, 'onNetworkChange').mockImplementation((listener) => {
    const tell = () => listener({ isConnected, connectionType: 'cellular' });
    tell();
    return listeners.add(tell);
  });
  const turnLine = (isOn: boolean) => {
    isConnected = isOn;
    listeners.tell();
  };
  // Comes before the loader, so that it begins with a member whom "leave" can then log out.
  logIn();
  const { loader, requests, seen } = setUp(steps[0] === 'keep');
  const actions: Record<string, () => unknown> = {
    // Already read by setUp. It needs an entry all the same, or the step would be taken for a page
    // to open.
    keep: () => {},
    reload: () => loader.reload(),
    close: loader.close,
    leave: logOut,
    // One such wait is enough for the first new try. The second needs two, as the scripts show:
    // after "3!" and a single "wait" there is no request 4 yet.
    wait: () => jest.advanceTimersByTime(3_000),
    offline: () => turnLine(false),
    online: () => turnLine(true),
  };
  for (const step of steps) {
    // Steps such as "reload" or "a2" don't match, which leaves number and ending undefined and
    // leads on to the actions or to open.
    const [, number, ending, rows = ''] = /^(\d+)([:!?]) ?(.*)$/.exec(step) ?? [];
    // Undefined when no such request was made, and then answering does nothing. Scripts rely on
    // this to show that a try did not happen: after "2?" and "wait", "3: y" finds no request and x
    // stays.
    const request = requests[Number(number) - 1];
    if (ending === ':') request?.answer(rows);
    else if (ending === '!') request?.fail(silence);
    else if (ending === '?') request?.fail(refusal);
    else if (actions[step]) void actions[step]();
    else loader.open({ tab: step.charAt(0), page: Number(step.slice(1)) });
    // After each step, so that the next one meets a loader that has dealt with the last.
    await settle();
  }
  const { place, phase, answer } = seen.state ?? {};
  // Without rows the text would end in a space, which trim removes: an empty list reads "a1
  // loaded".
  expect(`${place?.tab}${place?.page} ${phase} ${answer?.items[0] ?? ''}`.trim()).toBe(shown);
});
