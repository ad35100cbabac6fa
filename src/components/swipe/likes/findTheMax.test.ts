/*
 * Checks that the highest score wins, that the earlier side keeps a tie, and that input without a
 * positive score gives character with 0.
 */
import { findTheMax } from './findTheMax';

test.each([
  [
    'a tie keeps the earlier one',
    { character: 70, hobby: 80, lifestyle: 80, zodiac: 60 },
    'hobby',
    80,
  ],
  ['a missing score hides no other one', { character: null, zodiac: 90 }, 'zodiac', 90],
  ['no scores', { character: -1, hobby: -1, lifestyle: -1, zodiac: -1 }, 'character', 0],
  ['no record', null, 'character', 0],
] as const)('%s', (_name, harmony, key, value) => {
  expect(findTheMax(harmony)).toEqual({ key, value });
});
