/*
 * Opens the text prompt in the modal host and checks what its owner hears: the text at most once,
 * and the end once, whichever way it closes. `ask` empties the shared `log` before each prompt, so
 * the order of calls can be compared from a clean start.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { providedStore } from '@/store/store';
import { GlobalModal } from './GlobalModal';
import { closeTopModal } from './openModals';
import { ShowGlobalModalTextPrompt } from './ShowGlobalModalTextPrompt';

const log: string[] = [];
function ask(defaultValue = '') {
  log.length = 0;
  const take = (text: string) => log.push(`text ${text}`);
  const end = () => log.push('closed');
  act(() =>
    ShowGlobalModalTextPrompt(true, 'Şifre', '', 'Şifreniz', defaultValue, take, end, 'Bitir', 3),
  );
}
/**
 * Hidden elements are included so that a control kept from screen readers, as TapOutsideArea is,
 * can still be found.
 */
const press = (testID: string) =>
  fireEvent.press(screen.getByTestId(testID, { includeHiddenElements: true }));

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <Provider store={providedStore}>
      <GlobalModal />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test.each([
  ['the close button', () => press('text_prompt_close')],
  ['a tap beside it', () => press('text_prompt_outside')],
  ['the system’s back', () => act(() => closeTopModal())],
  ['its button while the text is too short', () => press('text_prompt_button')],
])('%s closes it, and its owner learns of it once', (_name, close) => {
  // Two characters are below the minimum of 3, so the button offers to quit instead of showing
  // "Bitir".
  ask('ab');
  expect(screen.getByText('Vazgeç')).toBeTruthy();
  close();
  expect(log).toEqual(['closed']);
});

// The second press comes after the prompt's `isOpen` has turned false, so it logs neither a text
// nor an end.
test('a text that is long enough is handed over once, before the end', () => {
  ask();
  fireEvent.changeText(screen.getByPlaceholderText('Şifreniz'), 'abc');
  const button = screen.getByText('Bitir');
  fireEvent.press(button);
  fireEvent.press(button);
  expect(log).toEqual(['text abc', 'closed']);
});
