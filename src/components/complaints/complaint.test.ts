/*
 * Checks missingIn at its edges: a missing reason comes first, spaces don't count towards three
 * characters, line breaks do.
 */
import { missingIn } from './complaint';

test.each([
  [0, 'x', 'mobile_profile_reason'],
  [4, '', 'popup_report_textarea_placeholder'],
  [4, 'a b', 'popup_report_textarea_placeholder'],
  [4, 'a b c', undefined],
  [4, '\n\n\n', undefined],
])('reason %d with the text %j lacks %s', (reason, text, missing) => {
  expect(missingIn({ reason, text, isBlocking: false })).toBe(missing);
});
