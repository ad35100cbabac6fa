/*
 * Checks the rounding up to whole seconds, the stop at zero and the dropped hours.
 */
import { codeCountdown } from './codeCountdown';

test.each([
  ['a moment after the code was sent', 89_950, '01:30'],
  ['in its last second', 200, '00:01'],
  ['expired', -5000, '00:00'],
  ['more than an hour ahead', 3_700_000, '01:40'],
])('%s', (_name, milliseconds, text) => {
  expect(codeCountdown(milliseconds)).toBe(text);
});
