/*
 * Checks that words, numeric text and `false` become what a sign-up sends.
 */
import { genderNumber } from './startRegistration';

test.each([
  ['man', 0],
  ['woman', 1],
  ['1', 1],
  [false, false],
] as const)('gender %s is sent as %s', (given, sent) => {
  expect(genderNumber(given)).toBe(sent);
});
