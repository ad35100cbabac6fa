/*
 * Drives the wheel with the scroll events its list would send and reads the resting row from the
 * frame's accessibility value. The two mocks record what the owner is told, and they must stay
 * silent when the owner himself moved the wheel. Fake timers let scrollTo finish the settling at
 * once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { WheelPicker } from './WheelPicker';

const months = ['Ocak', 'Şubat', 'Mart', 'Nisan'];
const onPass = jest.fn();
const onSettle = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const wheel = (props: Partial<Parameters<typeof WheelPicker>[0]>) => (
  <WheelPicker rows={months} onPass={onPass} onSettle={onSettle} testID="wheel" {...props} />
);
const shown = () => screen.getByTestId('wheel').props['aria-valuetext'];
/** As the list reports it, also when the wheel has turned it. */
function scrollTo(row: number) {
  // Rows are 44 high, so row 3 lies at 132.
  const nativeEvent = { contentOffset: { x: 0, y: row * 44 } };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  act(() => jest.runAllTimers());
}

test('follows its owner without telling him, and then the member again', () => {
  render(wheel({ startIndex: 1 }));
  screen.rerender(wheel({ startIndex: 3 }));
  scrollTo(3);
  expect(shown()).toBe('Nisan');
  // The turn to row 3 came from a new startIndex, so neither callback may have run.
  expect([onPass, onSettle].flatMap(({ mock }) => mock.calls)).toEqual([]);
  scrollTo(2);
  expect(onSettle.mock.calls).toEqual([[2]]);
  // He hands back what he was told.
  screen.rerender(wheel({ startIndex: 2 }));
  expect(shown()).toBe('Mart');
});

test('has nothing to report without rows, and starts where it should once they come', () => {
  render(wheel({ rows: [], startIndex: 2 }));
  // Without rows there is no index to report, whatever the offset.
  scrollTo(1);
  expect([onPass, onSettle].flatMap(({ mock }) => mock.calls)).toEqual([]);
  screen.rerender(wheel({ startIndex: 2 }));
  expect(shown()).toBe('Mart');
});

test('a locked wheel can be turned by nobody', () => {
  render(wheel({ isLocked: true }));
  expect(screen.UNSAFE_getByType(ScrollView).props.scrollEnabled).toBe(false);
  expect(screen.getByTestId('wheel')).toBeDisabled();
  // With no actions offered, a screen reader can't turn it either.
  expect(screen.getByTestId('wheel').props.accessibilityActions).toEqual([]);
});
