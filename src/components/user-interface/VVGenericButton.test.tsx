/*
 * Presses the buttons and the switch as a member would, and checks what their owners are told and
 * what stays on screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { VVButton } from './VVButton';
import { EVVGenericButtonStyle, VVGenericButton } from './VVGenericButton';
import { VVSwitch } from './VVSwitch';

// Runs over the enum's values, so a new look is tested without a change here.
test.each(Object.values(EVVGenericButtonStyle))(
  'a button that looks %s acts on every press',
  (style) => {
    const onPress = jest.fn();
    render(<VVGenericButton title="Save" style={style} onPress={onPress} testID="save" />);
    // Found by its accessibility label, since the loading look has no visible title.
    const button = screen.getByRole('button', { name: 'Save' });
    fireEvent.press(button);
    fireEvent.press(screen.getByTestId('save'));
    expect(onPress).toHaveBeenCalledTimes(2);
    expect(screen.queryByText('Save') === null).toBe(style === EVVGenericButtonStyle.loading);
  },
);

test('only a press area that was given nothing to do says so', () => {
  // Replaces console.log, which keeps the output quiet and records the calls.
  const log = jest.spyOn(console, 'log').mockImplementation();
  render(
    <>
      <VVGenericButton title="Quiet" />
      <VVButton>
        <Text>Forgotten</Text>
      </VVButton>
    </>,
  );
  // VVGenericButton passes its own empty action, so the default of VVButton, which logs, isn't
  // reached.
  fireEvent.press(screen.getByText('Quiet'));
  expect(log).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Forgotten'));
  expect(log.mock.calls).toEqual([['missing action']]);
  log.mockRestore();
});

test('a switch asks for the other state and keeps showing its own', () => {
  const onChange = jest.fn();
  render(<VVSwitch isActive onChange={onChange} />);
  fireEvent.press(screen.getByRole('switch'));
  // Active, so it asks for false; the prop never changes, so it stays checked.
  expect(onChange.mock.calls).toEqual([[false]]);
  expect(screen.getByRole('switch')).toBeChecked();
});
