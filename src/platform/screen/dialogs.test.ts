import { Alert } from 'react-native';
import { closeDialogs, showAlert } from './dialogs';

test('an alert of the phone that should have been closed does nothing any more', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const block = jest.fn();
  const ask = () => {
    showAlert({
      title: 'Block?',
      buttons: [
        { text: 'No', style: 'cancel' },
        { text: 'Yes', onPress: block },
      ],
    });
    return alert.mock.lastCall?.[2]?.[1]?.onPress;
  };
  const late = ask();
  closeDialogs();
  late?.();
  expect(block).not.toHaveBeenCalled();
  ask()?.();
  expect(block).toHaveBeenCalledTimes(1);
});
