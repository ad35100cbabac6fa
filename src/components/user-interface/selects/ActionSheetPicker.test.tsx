/*
 * Renders the picker and the select box, presses them and inspects the argument given to the
 * mocked showActionSheet. No sheet really opens: a test plays the member by calling the recorded
 * onSelect with a row index, or with -1 for leaving without a row, and then compares what onChange
 * received. The recorded calls are shared by the tests and cleared before each one, so sheets()[0]
 * belongs to the running test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Language } from '@/localization/Language';
import type { ActionSheet } from '@/platform/screen/dialogQueue';
import { showActionSheet } from '@/platform/screen/dialogs';
import { ActionSheetPicker } from './ActionSheetPicker';
import { VVCustomSelectBox } from './VVCustomSelectBox';

jest.mock('@/platform/screen/dialogs', () => ({ showActionSheet: jest.fn() }));
const sheets = () => jest.mocked(showActionSheet).mock.calls;
beforeEach(() => jest.clearAllMocks());

/**
 * The value 30 occurs twice: the picker resolves it to the last row, 'thirty' at index 2, the
 * select box to the first, '30' at index 1.
 */
const options = [
  { name: 20, value: 20 },
  { name: 30, value: 30 },
  { name: 'thirty', value: 30 },
];

// A case holds its name, extra props, the index the sheet answers with and the expected calls of
// onChange: [[null]] is one call with null, [] is no call.
test.each<[string, Partial<Parameters<typeof ActionSheetPicker<number>>[0]>, number, unknown[]]>([
  ['a row', {}, 0, [[20]]],
  ['no row, nothing chosen', {}, -1, [[null]]],
  ['no row, 30 chosen', { selectedValue: 30 }, -1, [[30]]],
  ['no row, and may cancel', { selectedValue: 30, canCancel: true }, -1, []],
])('the sheet answers with %s', (_, props, answer, reports) => {
  const onChange = jest.fn();
  render(<ActionSheetPicker options={options} onChange={onChange} testID="age" {...props} />);
  fireEvent.press(screen.getByTestId('age'));
  const sheet = sheets()[0]?.[0] as ActionSheet;
  expect(sheet.options).toEqual(['20', '30', 'thirty']);
  expect(sheet.cancelText).toBe(Language('acc_quit'));
  expect(sheet.selectedIndex).toBe(props.selectedValue === 30 ? 2 : -1);
  sheet.onSelect(answer);
  expect(onChange.mock.calls).toEqual(reports);
});

test('a field shows what it is told: the last name of its value, the title, the placeholder', () => {
  const field = (value: number | null, title: string | null = 'Age') => (
    <ActionSheetPicker
      options={options}
      selectedValue={value}
      selectedTitle={title}
      placeholder="Choose"
    />
  );
  render(field(30));
  expect(screen.getByText('thirty')).toBeOnTheScreen();
  expect(screen.getByText('Age')).toBeOnTheScreen();
  screen.rerender(field(null));
  expect(screen.getByText('Choose')).toBeOnTheScreen();
  expect(screen.queryByText('Age')).toBeNull();
  // 99 matches no row, so the text is empty, yet the placeholder stays away because the field
  // counts as having a value.
  screen.rerender(field(99, ''));
  expect(screen.queryByText('Choose')).toBeNull();
});

test('a disabled field opens nothing', () => {
  render(<ActionSheetPicker options={options} selectedValue={20} disableIt testID="age" />);
  fireEvent.press(screen.getByTestId('age'));
  expect(sheets()).toEqual([]);
});

test('the select box reports the whole option, and nothing when dismissed', () => {
  const onChange = jest.fn();
  render(
    <VVCustomSelectBox
      options={options}
      selectedValue={30}
      placeholder="Age"
      onChange={onChange}
    />,
  );
  fireEvent.press(screen.getByText('30'));
  sheets()[0]?.[0].onSelect(-1);
  sheets()[0]?.[0].onSelect(2);
  expect(onChange.mock.calls).toEqual([[{ name: 'thirty', value: 30 }]]);
});
