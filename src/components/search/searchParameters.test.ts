/*
 * Checks how taps, filter details, switches and typed text turn into search criteria. The fixtures
 * share the field name 'x', so that entries to be replaced and entries to be kept stand side by
 * side. Many checks compare JSON text, so the order of entries and of their keys counts too.
 */
import type { FilterForm, FilterVariable } from '@/api/records';
import {
  afterTap,
  detailOf,
  filtersOf,
  textSearchOf,
  withDetail,
  withSwitchFlipped,
} from './searchParameters';

/**
 * The cast lets a test give just the fields it needs, and an unknown type such as 'slider'.
 */
const variable = (type: string, more: object = {}) =>
  ({
    variable_name: 'x',
    variable_name_text: 'X',
    type,
    answers: [],
    ...more,
  }) as unknown as FilterVariable;
/**
 * Only 4 is preselected; -1 is the value that stands for any answer.
 */
const answers = [-1, 4, 7].map((value) => ({
  value,
  text: `answer ${value}`,
  ispreselected: value === 4 ? 1 : 0,
}));
/**
 * Two entries for 'x' in different forms, around one for another field: a replacement has to
 * remove both and keep or drop 'isonline' by its own rule.
 */
const earlier = [
  { field_name: 'x', value: '9', type: 'static' },
  { field_name: 'isonline', value: '1' },
  { field_name: 'x', min_value: '1', max_value: '2', type: 'range' },
];
const form = (preselected_value: number, last_search_json = JSON.stringify(earlier)) =>
  ({
    last_search_json,
    main_checkboxes: [
      { category_name_text: '', variables: [{ variable_name: 'x', preselected_value }] },
    ],
    detailed_search: [],
  }) as unknown as FilterForm;

// The last two rows show the way back to -1: by taking away the last answer, or by tapping -1
// itself. For a single answer the result is the tapped value in every row.
test.each<[number[], number, number[]]>([
  [[4], 7, [4, 7]],
  [[-1], 7, [7]],
  [[4, 7], 4, [7]],
  [[4], 4, [-1]],
  [[4, 7], -1, [-1]],
])('several answers: %j, a tap on %i, then %j', (selected, value, after) => {
  expect(afterTap('many', selected, value)).toEqual(after);
  expect(afterTap('one', selected, value)).toEqual([value]);
});

/**
 * Details leave this entry alone, whereas flipping a main switch removes it as a former switch.
 */
const online = '{"field_name":"isonline","value":"1"}';
test.each([
  [
    'several answers',
    variable('multicheckbox', { answers: answers.map((each) => ({ ...each, ispreselected: 1 })) }),
    `[${online},${[-1, 4, 7].map((value) => `{"field_name":"x","value":"${value}","type":"static"}`).join()}]`,
  ],
  [
    'a single answer',
    variable('city_id', { answers }),
    `[${online},{"field_name":"x","value":"4","type":"static"}]`,
  ],
  [
    'a range',
    variable('range', {
      answers: [{ min_value: 18, max_value: 21 }],
      preselected_min_value: 19,
      preselected_max_value: 18,
    }),
    `[${online},{"field_name":"x","min_value":"19","max_value":"18","type":"range"}]`,
  ],
  ['no answer', variable('radio', { answers: [] }), undefined],
  ['a filter without a control', variable('slider'), undefined],
])('%s replaces what was said before', (_, chosen, written) => {
  // `undefined` passes through the `&&` unchanged and so matches the cases that write nothing. The
  // range case keeps 19 and 18 as given: bounds in the wrong order are not swapped.
  const parameters = withDetail(earlier, detailOf(chosen));
  expect(parameters && JSON.stringify(parameters)).toBe(written);
});

// Both ends count: 21 - 18 + 1 makes 4 numbers.
test('a range offers every number between its bounds', () => {
  const range = variable('range', { answers: [{ min_value: 18, max_value: 21 }] });
  expect(detailOf(range)).toMatchObject({ possible: [18, 19, 20, 21] });
});

test('a switch replaces its own entries and the former switches', () => {
  const on = withSwitchFlipped(filtersOf(form(0)), 'x');
  expect(JSON.stringify(on.filterParameters)).toBe('[{"field_name":"x","value":"1"}]');
  const off = withSwitchFlipped(on, 'x');
  expect(JSON.stringify(off.filterParameters)).toBe('[{"field_name":"x","value":"0"}]');
  // Two flips restore the form, whose `last_search_json` is never rewritten by a flip.
  expect(off.searchFilter).toEqual(form(0));
});

// 'null' can be parsed but is no list, and '{' can't be parsed at all.
test('criteria that nobody can read count as none', () => {
  expect(filtersOf(form(0, 'null')).filterParameters).toEqual([]);
  expect(filtersOf(form(0, '{')).filterParameters).toEqual([]);
});

// Absent switches become the number 0, a present one keeps its string "1", and the other criteria
// are dropped. Spaces and quotes in the typed text survive.
test('a text search takes over the main switches', () => {
  const parameters = [{ field_name: 'show_online_users', value: '1' }, ...earlier];
  expect(JSON.stringify(textSearchOf(parameters, 'text', ' a "b" '))).toBe(
    '[{"field_name":"show_matches","value":0},{"field_name":"show_users_with_pictures","value":0},{"field_name":"show_online_users","value":"1"},{"field_name":"text","value":" a \\"b\\" "}]',
  );
});
