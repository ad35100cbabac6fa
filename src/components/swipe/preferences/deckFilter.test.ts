/*
 * Checks how the deck filter is read from the server's text, written back and offered in the
 * distance picker. Most reading cases are about damaged or unusual input, which has to fall back
 * field by field instead of throwing.
 */
import { distanceOptions, noFilter, readFilter, writeFilter } from './deckFilter';

const age = (min: unknown, max: unknown) => ({ field_name: 'age', min_value: min, max_value: max });
const distance = (value: unknown) => ({ field_name: 'distance', value });

// The last column names only what differs from `noFilter`. An age of 12 lies below 18 and "old" is
// no number, so both ends fall back; 40 to 30 is valid on each side but drops the whole range.
test.each([
  ['none', undefined, {}],
  ['an empty text', '', {}],
  ['no list', '{}', {}],
  ['a broken text', '[{"field_name":', {}],
  ['nothing in the list', [null], {}],
  [
    'both, in the other order',
    [distance(50), age(30, 40)],
    { minAge: 30, maxAge: 40, distance: 50 },
  ],
  ['another entry', [{ field_name: 'height', value: 15 }, age(20, 99)], { minAge: 20 }],
  ['the later of two entries', [distance(15), distance(200)], { distance: 200 }],
  ['what no picker offers', [age(12, 'old'), distance('far')], {}],
  ['a distance that the pickers offer no more', [distance(300)], { distance: 300 }],
  ['an age range upside down', [age(40, 30), distance(100)], { distance: 100 }],
])('reads %s', (_name, given, filter) => {
  // Strings and undefined go in as they are, so that broken and absent texts can be tested beside
  // real lists.
  const text = typeof given === 'object' ? JSON.stringify(given) : given;
  expect(readFilter(text)).toEqual({ ...noFilter, ...filter });
});

// A held 300 is added in order, a held 50 isn't doubled, and -1 stays last although it is the
// smallest.
test.each([
  [300, [15, 50, 100, 150, 200, 300, -1]],
  [50, [15, 50, 100, 150, 200, -1]],
  [-1, [15, 50, 100, 150, 200, -1]],
])('the picker shows %d beside what it offers', (held, values) => {
  expect(distanceOptions(held).map(({ value }) => value)).toEqual(values);
});

test('writes what it reads', () => {
  const text = writeFilter({ minAge: 25, maxAge: 45, distance: 100 });
  expect(text).toBe(
    '[{"field_name":"age","type":"range","min_value":25,"max_value":45},{"field_name":"distance","type":"radio","value":100}]',
  );
  expect(readFilter(text)).toEqual({ minAge: 25, maxAge: 45, distance: 100 });
});
