/*
 * Replaces React Native's two text controls, draws them and reads the scaling property that
 * reaches the host views.
 */
import { render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { fixFontSize } from './fixedFontSize';

test('texts and fields keep their size whatever the system says, unless they ask for it', () => {
  fixFontSize();
  render(
    <>
      <Text testID="text">a</Text>
      <TextInput testID="field" />
      <Text testID="own" allowFontScaling>
        b
      </Text>
    </>,
  );
  const scales = (id: string) => screen.getByTestId(id).props.allowFontScaling;
  expect([scales('text'), scales('field'), scales('own')]).toEqual([false, false, true]);
  // The replacement is a plain function, so statics such as `State` are there only because they
  // were copied onto it.
  expect(TextInput.State.currentlyFocusedInput).toBeDefined();
});
