/*
 * Opens the wheel and the searchable list with the same options and checks which option reaches
 * refreshFunction and how often onClose runs. Both callbacks are mocks, so closing doesn't unmount
 * the sheet; a test can press the button again afterwards and see that a sheet answers just once.
 * open has to run before select, which looks for the button on the rendered screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { Language } from '@/localization/Language';
import { providedStore } from '@/store/store';
import { GlobalModalSelect } from './GlobalModalSelect';
import { GlobalModalSelectWithSearch } from './GlobalModalSelectWithSearch';
import type { SelectOption } from './SelectOption';

/**
 * 7 and '7' differ only in type, 8 occurs twice and one row is marked isOther, so a loose
 * comparison or a first match would pick a wrong row.
 */
const options: SelectOption[] = [
  { value: 7, text: 'Baker' },
  { value: '7', text: 'İmam' },
  { value: 8, text: 'Nurse' },
  { value: 8, text: 'Midwife' },
  { value: 9999, text: 'Other', isOther: true },
];
const onClose = jest.fn();
const refreshFunction = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

function open(Modal: typeof GlobalModalSelect, selectedOption?: SelectOption) {
  const modal = { title: 'Job', options, selectedOption, onClose, refreshFunction };
  render(
    <Provider store={providedStore}>
      <Modal {...modal} />
    </Provider>,
  );
}
const select = () => fireEvent.press(screen.getByRole('button', { name: Language('ui_select') }));

test.each([
  ['nothing chosen', undefined, options[0]],
  ['a value that is no option', { value: 9, text: '' }, options[0]],
  ['a value of another type', { value: '7', text: '' }, options[1]],
  ['a value that occurs twice', { value: 8, text: '' }, options[3]],
])('the wheel opened with %s starts on the right row', (_, selected, expected) => {
  open(GlobalModalSelect, selected);
  select();
  // The second press must add nothing: one report and one close are expected for both.
  select();
  expect(refreshFunction.mock.calls).toEqual([[expected]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the button takes the row under the band, even before the wheel has settled', () => {
  open(GlobalModalSelect);
  // With rows 44 high, 95 lies between row 2 at 88 and row 3 at 132, nearer to row 2. No timers
  // are run before the press, so the wheel hasn't come to rest.
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x: 0, y: 95 } },
  });
  select();
  expect(refreshFunction.mock.calls).toEqual([[options[2]]]);
});

test.each([GlobalModalSelect, GlobalModalSelectWithSearch])('closing chooses nothing', (Modal) => {
  open(Modal, options[2]);
  fireEvent.press(screen.getByTestId('global_modal_select_close_button'));
  select();
  expect(refreshFunction).not.toHaveBeenCalled();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a search hides rows whatever the letter case and the dots of an i, and the choice outlives it', () => {
  open(GlobalModalSelectWithSearch);
  // While nothing is chosen the button reads ui_cancel, so the ui_select text is absent.
  expect(screen.queryByText(Language('ui_select'))).toBeNull();
  fireEvent.press(screen.getByText('Nurse'));
  const field = screen.getByPlaceholderText(Language('register_search_occupation'));
  fireEvent.changeText(field, 'BAK');
  expect(screen.getByText('Baker')).toBeOnTheScreen();
  expect(screen.queryByText('Nurse')).toBeNull();
  // Each spelling folds to 'imam', and so does the option's own text.
  for (const searched of ['imam', 'IMAM', 'ımam', 'İmam']) {
    fireEvent.changeText(field, searched);
    expect(screen.getByText('İmam')).toBeOnTheScreen();
    expect(screen.queryByText('Baker')).toBeNull();
  }
  // The isOther row stands in only when no text matches, as with 'Astronaut' below.
  expect(screen.queryByText('Other')).toBeNull();
  fireEvent.changeText(field, 'Astronaut');
  expect(screen.getByText('Other')).toBeOnTheScreen();
  select();
  // Nurse was pressed before the searches and is still reported, though the filter hides its row.
  expect(refreshFunction.mock.calls).toEqual([[options[2]]]);
});
