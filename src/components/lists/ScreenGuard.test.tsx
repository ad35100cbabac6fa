/*
 * Draws a screen that throws inside ScreenGuard, checks the report, then mends the screen and
 * presses the button to see its text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import * as crashReports from '@/platform/services/crashReports';
import { providedStore } from '@/store/store';
import { ScreenGuard } from './ScreenGuard';

/**
 * Lives outside the component, so the test can change it between the failure and the second try.
 */
let isBroken = true;
function Screen() {
  if (isBroken) throw new Error('no such field');
  return <Text>Merhaba</Text>;
}

test('a screen that breaks while it is drawn is reported, and can be tried again', async () => {
  // React logs errors that a boundary catches; this keeps the expected one out of the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const report = jest.spyOn(crashReports, 'notifyBugsnagAboutError').mockImplementation(() => {});
  await render(
    <Provider store={providedStore}>
      <ScreenGuard>
        <Screen />
      </ScreenGuard>
    </Provider>,
  );
  expect(report).toHaveBeenCalledTimes(1);
  isBroken = false;
  await fireEvent.press(screen.getByTestId('screen_failed_try_again'));
  expect(screen.getByText('Merhaba')).toBeTruthy();
});
