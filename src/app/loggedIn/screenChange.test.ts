/*
 * Covers the pairs of states: coming back is visible, leaving is hidden, and an unknown start or
 * background to inactive tells nothing.
 */
import { screenChange } from './screenChange';

test.each([
  ['active', 'background', 'hidden'],
  ['active', 'inactive', 'hidden'],
  ['inactive', 'background', 'hidden'],
  ['background', 'active', 'visible'],
  ['inactive', 'active', 'visible'],
  ['background', 'inactive', undefined],
  ['unknown', 'active', undefined],
  ['unknown', 'background', undefined],
])('from %s to %s: %s', (previous, next, told) => {
  expect(screenChange(previous, next)).toBe(told);
});
