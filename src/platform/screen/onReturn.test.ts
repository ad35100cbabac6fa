/*
 * Plays sequences of app state events to the listener and counts how many returns it tells of.
 * Each row holds a name, the events in order and the expected count.
 */
import { AppState, Platform } from 'react-native';
import { onReturn } from './onReturn';

test.each([
  ['from the background', ['change background', 'change active'], 1],
  // Android tells both when the app comes back to the front.
  [
    'to a window that had lost the focus',
    ['blur', 'change background', 'change active', 'focus'],
    1,
  ],
  ['from the other half of a split screen', ['blur', 'focus'], 1],
  ['while the link is still opening', ['change active', 'focus'], 0],
  ['twice', ['blur', 'focus', 'blur', 'focus'], 2],
])('a return %s', (_, events, count) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listeners: Record<string, (state: string) => void> = {};
  // Keeps one listener for each type, and removing it deletes the entry, so an empty record at the
  // end proves that all were removed.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((type, listener) => {
    listeners[type] = listener as (state: string) => void;
    return { remove: () => delete listeners[type] };
  });
  const heard = jest.fn();
  const stop = onReturn(heard);
  for (const event of events) {
    // "change active" gives a type and a state; "blur" has no state and passes an empty one.
    const [type = '', state = ''] = event.split(' ');
    listeners[type]?.(state);
  }
  // In the second row "change active" already ends the absence, so the "focus" after it adds
  // nothing.
  expect(heard).toHaveBeenCalledTimes(count);
  stop();
  expect(listeners).toEqual({});
  jest.restoreAllMocks();
});
