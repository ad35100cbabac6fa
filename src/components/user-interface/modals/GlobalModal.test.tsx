/*
 * Runs the modal host on fake timers and drives it through the functions that open, hide and
 * dismiss modals. `shows` asks what can be reached, `remains` also finds what is mounted but
 * hidden, and several tests rest on that difference: a modal that is covered or fading is gone for
 * the first and may still be there for the second.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { providedStore } from '@/store/store';
import { GlobalModal } from './GlobalModal';
import type { GlobalModalOptions } from './modalStack';
import { MODAL_ANIM_DURATION } from './motion';
import { closeTopModal, dismissModals, dismissTopModal } from './openModals';
import { hideGlobalModal, showGlobalModal } from './showGlobalModal';

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const shows = (text: string) => screen.queryByText(text) !== null;
const remains = (text: string) =>
  screen.queryByText(text, { includeHiddenElements: true }) !== null;
/**
 * The body's text is the key, so the screen tells which modal is drawn. `options` come last and
 * can replace the body.
 */
function open(modalKey: string, options: Partial<GlobalModalOptions> = {}) {
  const body: ComponentType = () => <Text>{modalKey}</Text>;
  act(() => showGlobalModal({ modalKey, fullScreen: true, Component: body, ...options }));
}
const hide = (modalKey: string) => act(() => hideGlobalModal(modalKey));

// The timers are faked before the render, so that those started by its effects can be moved on by
// `pass`.
beforeEach(() => {
  jest.useFakeTimers();
  render(
    <Provider store={providedStore}>
      <GlobalModal />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('a covered modal is out of reach and keeps what was typed into it', () => {
  const field: ComponentType = () => <TextInput placeholder="Message" />;
  open('A', { Component: field });
  fireEvent.changeText(screen.getByPlaceholderText('Message'), 'Hello');
  const typedInto = screen.getByPlaceholderText('Message');
  open('B');
  expect(screen.queryByPlaceholderText('Message')).toBeNull();
  hide('B');
  // The very same element shows that the field was never unmounted, which is why its text
  // survives.
  expect(screen.getByPlaceholderText('Message')).toBe(typedInto);
  pass(MODAL_ANIM_DURATION);
  expect(remains('B')).toBe(false);
});

test('a hide closes its own modal only, also when it comes late or from a handler that opened the next', () => {
  open('A');
  hide('somebody else’s');
  expect(shows('A')).toBe(true);
  act(() => {
    open('C');
    hideGlobalModal('A');
  });
  hide('A');
  pass(MODAL_ANIM_DURATION);
  expect([remains('A'), shows('C')]).toEqual([false, true]);
});

test('a modal that was closing when the next one opened never comes back', () => {
  open('old');
  hide('old');
  hide('old');
  pass(100);
  // No time passes between this and the check, so `old` has to be out without waiting for the end
  // of its fade.
  open('new');
  expect([remains('old'), shows('new')]).toEqual([false, true]);
  hide('new');
  pass(MODAL_ANIM_DURATION);
  expect([remains('old'), remains('new')]).toEqual([false, false]);
});

test('who waits for an answer hears once who took the modal away, and never after a regular close', () => {
  const dismissed: string[] = [];
  const note = (modalKey: string) => (isByMember: boolean) =>
    dismissed.push(`${modalKey} by ${isByMember ? 'the member' : 'the app'}`);
  open('A', { onDismiss: note('A') });
  open('B', { onDismiss: note('B') });
  open('asked away', { skipQueue: true, onDismiss: note('asked away') });
  open('C', { onDismiss: note('C') });
  hide('C');
  act(() => dismissTopModal());
  expect([shows('A'), shows('B')]).toEqual([true, false]);
  hide('B');
  act(dismissModals);
  act(dismissModals);
  // Hiding C adds no line, as that is a regular close. The late hide of B and the second
  // `dismissModals` add none either: both modals have been reported by then.
  expect(dismissed).toEqual(['asked away by the app', 'B by the member', 'A by the app']);
});

test('a locked modal outlasts the system back, but not the end of the app’s area', () => {
  open('locked', { isLocked: true });
  // The result tells whether a modal took the call, not whether it closed: true for the locked
  // one, false once none is open.
  act(() => expect(dismissTopModal()).toBe(true));
  expect(shows('locked')).toBe(true);
  act(() => expect(closeTopModal()).toBe(true));
  expect(shows('locked')).toBe(false);
  expect(dismissTopModal()).toBe(false);
});
