import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useMouseAndKeys } from './wheelBrowser';

export const rowHeight = 44;
const restAfter = 120;

type Wheel = {
  /** How many rows there are. */
  count: number;
  startIndex: number;
  isLocked: boolean;
  onSettle?: (index: number) => void;
  onPass?: (index: number) => void;
};

/** Turns a wheel and tells where it is: on its way, and once it has come to rest. */
export function useWheel({ count, startIndex, isLocked, onSettle, onPass }: Wheel) {
  const frame = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const passing = useRef(startIndex);
  const heading = useRef(startIndex);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [settled, setSettled] = useState(startIndex);

  const hasRows = count > 0;
  const nearest = (row: number) => Math.min(Math.max(row, 0), count - 1);
  const pass = (row: number) => {
    if (!hasRows || row === passing.current) return;
    passing.current = row;
    onPass?.(row);
  };
  const turnTo = (row: number, animated = true) => {
    if (!hasRows) return;
    heading.current = nearest(row);
    list.current?.scrollTo({ y: heading.current * rowHeight, animated });
    if (!animated) pass(heading.current);
  };
  const turnBy = (steps: number, animated?: boolean) => turnTo(heading.current + steps, animated);
  useMouseAndKeys({ frame, rows: list, rowHeight, isLocked, turnTo, turnBy });

  const settle = () => {
    clearTimeout(timer.current);
    heading.current = passing.current;
    if (passing.current === settled) return;
    setSettled(passing.current);
    onSettle?.(passing.current);
  };
  const latestSettle = useRef(settle);
  useEffect(() => {
    latestSettle.current = settle;
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    pass(nearest(Math.round(nativeEvent.contentOffset.y / rowHeight)));
    // A browser does not tell when scrolling ends.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latestSettle.current(), restAfter);
  };

  const isPlaced = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a row set from outside turns the wheel
  useLayoutEffect(() => {
    // An owner that hands back what it was told must not stop the next turn.
    if (isPlaced.current && startIndex === settled) return;
    isPlaced.current = true;
    heading.current = startIndex;
    passing.current = startIndex;
    setSettled(startIndex);
    turnTo(startIndex, false);
  }, [startIndex]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    frame,
    list,
    /** The row on which the wheel rests. */
    settled,
    turnBy,
    scrolling: {
      onContentSizeChange: () => turnTo(heading.current, false),
      onScroll,
      onMomentumScrollEnd: settle,
    },
  };
}
