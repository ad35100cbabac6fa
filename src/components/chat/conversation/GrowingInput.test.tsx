/*
 * Plays the race between a text that the app puts into the field and letters that the phone sends
 * without knowing of it. Field holds the value as an app would, changeText stands for the phone,
 * and give for the app.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { providedStore } from '@/store/store';
import { GrowingInput } from './GrowingInput';

/**
 * Set anew at each render of Field, so a test can change the value from outside.
 */
let give: (text: string) => void;
function Field() {
  const [text, setText] = useState('');
  give = setText;
  return <GrowingInput testID="field" value={text} onChangeText={setText} />;
}
const open = () =>
  render(
    <Provider store={providedStore}>
      <Field />
    </Provider>,
  );
const field = () => screen.getByTestId('field');

// The fake clock also stops Date.now, so in the table no time passes and each letter counts as
// crossing the given text.
beforeEach(() => void jest.useFakeTimers());

// The phone sends what it has: until the given text is there, what was typed alone.
test.each([
  ['while the next one is typed', ['B', 'Bir'], 'Selam\nBir', ['Bird', 'Birde'], 'Selam\nBirde'],
  ['right before the next one', [], 'Selam', ['B', 'Bi'], 'SelamBi'],
  ['while a letter is taken back', ['B'], 'Selam\nB', [''], 'Selam\n'],
  ['and the phone has it', ['Bir'], 'Selam\nBir', ['Selam\nBird'], 'Selam\nBird'],
  ['and is shortened', [], 'Selam', ['Sela', 'Sel'], 'Sel'],
])('a message that comes back %s stays', (_case, before, given, after, expected) => {
  // In the first row, Selam and a line break come back in front of Bir. The phone then sends Bird
  // alone, and the missing front is put before it again.
  open();
  fireEvent.changeText(field(), 'Selam');
  act(() => give(''));
  for (const text of before) fireEvent.changeText(field(), text);
  act(() => give(given));
  for (const text of after) fireEvent.changeText(field(), text);
  expect(field().props.value).toBe(expected);
});

test('whoever writes something else in place of a message that came back, can', () => {
  // After 2000 ms, more than the 1000 that a crossing may take, B replaces the text instead of
  // being joined to it.
  open();
  act(() => give('Selam'));
  jest.advanceTimersByTime(2_000);
  fireEvent.changeText(field(), 'B');
  expect(field().props.value).toBe('B');
  act(() => give(''));
  fireEvent.changeText(field(), 'Bu');
  expect(field().props.value).toBe('Bu');
});
