/*
 * Checks how an alert's buttons are arranged and which callback, if any, closes an alert without a
 * button press.
 */
import { dismissal } from '@/platform/screen/dialogQueue';
import { layOutButtons } from './dialogLayout';

const cancel = { text: 'Abbrechen', style: 'cancel' } as const;

// The limit for a row is 12 characters: 'Löschen' has 7 and 'Abbrechen' 9, so they share one,
// while the 20 of 'Zu den Einstellungen' force a column. With three buttons 'Ja' is main, being
// the last that neither cancels nor destroys.
test.each([
  { name: 'one', buttons: [{ text: 'Ok' }], inRow: false, order: ['Ok main'] },
  {
    name: 'two short ones',
    buttons: [{ text: 'Löschen', style: 'destructive' } as const, cancel],
    inRow: true,
    order: ['Abbrechen quiet', 'Löschen destructive'],
  },
  {
    name: 'two, one of them long',
    buttons: [cancel, { text: 'Zu den Einstellungen' }],
    inRow: false,
    order: ['Zu den Einstellungen main', 'Abbrechen quiet'],
  },
  {
    name: 'three',
    buttons: [{ text: 'Später' }, cancel, { text: 'Ja' }],
    inRow: false,
    order: ['Später quiet', 'Ja main', 'Abbrechen quiet'],
  },
])('buttons of an alert: $name', ({ buttons, inRow, order }) => {
  const laidOut = layOutButtons(buttons);
  expect(laidOut.inRow).toBe(inRow);
  expect(laidOut.buttons.map(({ text, emphasis }) => `${text} ${emphasis}`)).toEqual(order);
});

test('only an alert that can be cancelled can be dismissed', () => {
  const onPress = jest.fn();
  const onDismiss = jest.fn();
  expect(dismissal({ title: '', buttons: [{ text: 'Ok', onPress }] })).toBeUndefined();
  // The cancelling button's own onPress serves as the dismissal until the alert brings an
  // onDismiss, which takes precedence.
  const buttons = [{ ...cancel, onPress }];
  expect(dismissal({ title: '', buttons })).toBe(onPress);
  expect(dismissal({ title: '', buttons, onDismiss })).toBe(onDismiss);
});
