import type { RefObject } from 'react';
import type { ScrollView, View, ViewStyle } from 'react-native';

type Wheel = {
  frame: RefObject<View | null>;
  rows: RefObject<ScrollView | null>;
  rowHeight: number;
  isLocked: boolean;
  /** Turns the wheel to a row; relative steps count from the row it is heading for. */
  turnTo: (row: number) => void;
  turnBy: (steps: number, animated?: boolean) => void;
};

/** On a phone the scroll view snaps by itself, and there is neither mouse nor keyboard. */
export function useMouseAndKeys(_: Wheel): void {}

export const snapping: { list: ViewStyle; row: ViewStyle } = { list: {}, row: {} };
