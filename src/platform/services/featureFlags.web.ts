/*
 * Keeps flags in memory for the browser, where a test control, if there is one, changes them.
 * setFlag stores the value before it tells the listeners, so a listener that calls getText already
 * reads the new one.
 */
import { createListeners } from '../listeners';
import type * as phone from './featureFlags';
import { askOutside, testControl } from './recorder';

const flags: Record<string, string> = {};
const listeners = createListeners();

/** A browser test sets a flag with `velvanoTest.setFlag(name, value)`, at any time. */
export const growthbook: typeof phone.growthbook = {
  setExperimentListener: (listener) => {
    // The listener is left on the control, so that a test can report a viewed experiment itself.
    const control = testControl();
    if (control) control.viewExperiment = listener;
  },
  setAttributes: (attributes) => askOutside('flags.setAttributes', [attributes], undefined),
  start: () => {
    const control = testControl();
    if (!control) return;
    control.setFlag = (name: string, value: string) => {
      flags[name] = value;
      listeners.tell();
    };
  },
  // Only a flag that was never set gets the fallback; an empty text counts as a value.
  getText: (flag, fallback) => flags[flag] ?? fallback,
  onChange: listeners.add,
};
