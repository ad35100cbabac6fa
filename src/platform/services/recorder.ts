/**
 * What a browser test sets before the page loads (`window.velvanoTest = {…}`): which phone to act as,
 * the next answers of outside services, and a log of what they were asked. Without it nothing is kept.
 */
export type TestControl = {
  platform?: 'ios' | 'android';
  osVersion?: string;
  /** Next answers by "service.call", taken in order; `{ throws: … }` fails the call. */
  answers?: Record<string, unknown[]>;
  asked?: { call: string; details: unknown[] }[];
  /** Opens a link as the system would while the app runs; set by the app. */
  openLink?: (url: string) => void;
  /** Lets a push message arrive, or be pressed, while the app is open; set by the app. */
  pushArrives?: (data: Record<string, unknown>) => void;
  pushIsPressed?: (data: Record<string, unknown>) => void;
  /** Opens any route; false as long as the app is still starting. Set by the app. */
  openRoute?: (name: string, params?: Record<string, unknown>) => boolean;
  /** The name of the route in front. Set by the app. */
  currentRoute?: () => string | undefined;
  [name: string]: unknown;
};

declare global {
  var velvanoTest: TestControl | undefined;
}

export const testControl = (): TestControl | undefined => globalThis.velvanoTest;

/** Notes what an outside service was asked and gives the answer that a test set for it, or the usual one. */
export function askOutside<Answer>(call: string, details: unknown[], usual: Answer): Answer {
  const control = testControl();
  if (!control) return usual;
  control.asked = [...(control.asked ?? []), { call, details }];
  const answers = control.answers?.[call];
  if (!answers?.length) return usual;
  const answer = answers.shift();
  if (typeof answer === 'object' && answer !== null && 'throws' in answer) {
    const { throws } = answer;
    throw typeof throws === 'object' && throws !== null
      ? Object.assign(new Error(), throws)
      : new Error(String(throws));
  }
  return answer as Answer;
}
