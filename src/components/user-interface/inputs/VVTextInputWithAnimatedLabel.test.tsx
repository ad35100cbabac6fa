/*
 * Renders the input inside the real store's provider and checks two things: whether the label is
 * up or down after focus, blur, typing and new props, and for which devices the caret is hidden.
 * Fake timers let each check jump to the end of the label's animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { providedStore, store } from '@/store/store';
import { VVTextInputWithAnimatedLabel } from './VVTextInputWithAnimatedLabel';

// Jest has no native animation; the browser's way runs here.
jest.mock('@/platform/platform', () => ({
  ...jest.requireActual('@/platform/platform'),
  // Makes the component turn the native driver off, so the animation runs in JavaScript, where the
  // fake timers can finish it.
  isBrowser: () => true,
}));

const inStore = (props: { value?: string; defaultValue?: string }) => (
  <Provider store={providedStore}>
    <VVTextInputWithAnimatedLabel placeholder="Name" testID="name" {...props} />
  </Provider>
);
/**
 * Finishes any running animation first, then reads the label's first transform: a translateY of 0
 * means raised. The label is hidden from screen readers, so the query has to include hidden
 * elements.
 */
const isRaised = () => {
  act(() => jest.runAllTimers());
  const label = screen.getByText('Name', { includeHiddenElements: true });
  const moves = StyleSheet.flatten(label.props.style).transform as { translateY?: number }[];
  return moves[0]?.translateY === 0;
};
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the label rises for the focus and stays up over a text', () => {
  render(inStore({}));
  const field = screen.getByTestId('name');
  expect(isRaised()).toBe(false);
  fireEvent(field, 'focus');
  expect(isRaised()).toBe(true);
  fireEvent(field, 'blur');
  expect(isRaised()).toBe(false);
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'A');
  fireEvent(field, 'blur');
  expect(isRaised()).toBe(true);
});

test('the label stands over a text that the screen gives, at once or later', () => {
  render(inStore({ defaultValue: 'Ada' }));
  expect(isRaised()).toBe(true);
  // An empty value counts as no text, even though the field started with 'Ada' as its default.
  screen.rerender(inStore({ value: '' }));
  expect(isRaised()).toBe(false);
  screen.rerender(inStore({ value: 'Ada' }));
  expect(isRaised()).toBe(true);
});

// Maker and version both have to match, and the version as exact text: '10.0' isn't '10'.
test.each([
  ['Xiaomi', '10', true],
  ['Xiaomi', '10.0', false],
  ['Google', '10', false],
])('on a phone by %s with system %s the caret is hidden: %s', (maker, version, isHidden) => {
  const { deviceInfo } = store.getState().persisted;
  // Spreads the stored device info so that only maker and version change, and does so before the
  // input is rendered.
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [
      {
        key: 'deviceInfo',
        value: { ...deviceInfo, getManufacturer: maker, getSystemVersion: version },
      },
    ],
  });
  render(inStore({}));
  expect(screen.getByTestId('name').props.caretHidden).toBe(isHidden);
});
