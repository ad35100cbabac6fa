/*
 * Draws the view on a fake clock and reads its flattened opacity before and after each glide, once
 * for coming in from another pose and once for a later change of pose.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TransitionView } from './TransitionView';

// Without the phone's own thread the animation runs here.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper');

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('a view that comes in can be seen in the end, and one that leaves is gone', () => {
  const opacity = () => StyleSheet.flatten(screen.getByTestId('view').props.style).opacity;
  const draw = (to: number) => (
    <TransitionView testID="view" from={{ opacity: 0 }} pose={{ opacity: to }} duration={200} />
  );
  render(draw(1));
  expect(opacity()).toBe(0);
  // The glide takes 200 ms, so 300 leave it time to reach its target exactly.
  act(() => void jest.advanceTimersByTime(300));
  expect(opacity()).toBe(1);
  screen.rerender(draw(0));
  act(() => void jest.advanceTimersByTime(300));
  expect(opacity()).toBe(0);
});
