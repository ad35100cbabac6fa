/*
 * Pins fullTime at its edges: negative spans, leftover milliseconds and three-digit hours.
 */
import { fullTime } from './timeParts';

test.each([
  [0, '00:00:00'],
  [-5_000, '00:00:00'],
  [999, '00:00:00'],
  [3_661_999, '01:01:01'],
  [360_000_000, '100:00:00'],
])('%i ms are %s', (milliseconds, text) => {
  expect(fullTime(milliseconds)).toBe(text);
});
