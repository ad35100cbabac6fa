/*
 * Checks what becomes of answers: on the iPhone's path the system's alert is replaced by a spy
 * whose button is pressed by hand, on Android's the test itself plays the host of the queue.
 */
import { Alert, Platform } from 'react-native';
import { currentDialog, removeDialog } from './dialogQueue';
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
    // The third argument holds the buttons, and the second of them is "Yes".
    return alert.mock.lastCall?.[2]?.[1]?.onPress;
  };
  const late = ask();
  closeDialogs();
  // This answer was wrapped before `closeDialogs` raised the count of closings, so the two no
  // longer match; the alert asked for next takes the new count and works.
  late?.();
  expect(block).not.toHaveBeenCalled();
  ask()?.();
  expect(block).toHaveBeenCalledTimes(1);
});

test('on Android alerts wait for each other, and each gets its answer', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const answered: string[] = [];
  for (const title of ['Wrong password', 'Notifications?'])
    showAlert({ title, buttons: [{ text: 'OK', onPress: () => answered.push(title) }] });
  // Removes the oldest dialog before pressing its button, until the queue is empty.
  for (let dialog = currentDialog(); dialog?.kind === 'alert'; dialog = currentDialog()) {
    removeDialog(dialog.id);
    dialog.buttons[0]?.onPress?.();
  }
  expect(answered).toEqual(['Wrong password', 'Notifications?']);
  jest.restoreAllMocks();
});
