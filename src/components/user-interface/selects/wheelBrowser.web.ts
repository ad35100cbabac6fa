import { useEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import type * as phone from './wheelBrowser';

const steps: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};
/** A press that moves less than this is a click on a row, not a turn. */
const clickReach = 4;

/** A browser scrolls by touch and mouse wheel only: here a mouse drags and clicks, and keys turn. */
export const useMouseAndKeys: typeof phone.useMouseAndKeys = (wheel) => {
  const latest = useRef(wheel);
  useEffect(() => {
    latest.current = wheel;
  });

  useEffect(() => {
    const { frame, rows } = latest.current;
    const box = frame.current as unknown as HTMLElement;
    const list = rows.current?.getScrollableNode() as HTMLElement;
    // The frame takes the focus; the browser would give the list one of its own.
    list.tabIndex = -1;
    const { scrollSnapType } = list.style;
    let backToSnapping: ReturnType<typeof setTimeout> | undefined;
    let drag: { y: number; top: number; moved: boolean } | null = null;

    const onKeyDown = (event: KeyboardEvent) => {
      const by = steps[event.key];
      if (by === undefined || latest.current.isLocked) return;
      event.preventDefault();
      // At once: the next key may already choose the row.
      latest.current.turnBy(by, false);
    };
    const onPointerDown = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0 || latest.current.isLocked) return;
      drag = { y: event.clientY, top: list.scrollTop, moved: false };
      list.setPointerCapture(event.pointerId);
    };
    const onPointerMove = (event: PointerEvent) => {
      if (!drag) return;
      const distance = event.clientY - drag.y;
      if (!drag.moved && Math.abs(distance) < clickReach) return;
      drag.moved = true;
      clearTimeout(backToSnapping);
      list.style.scrollSnapType = 'none';
      list.scrollTop = drag.top - distance;
    };
    const onPointerEnd = (event: PointerEvent) => {
      if (!drag) return;
      const { moved } = drag;
      drag = null;
      const { rowHeight, turnTo, turnBy } = latest.current;
      if (moved) {
        turnTo(Math.round(list.scrollTop / rowHeight));
        // Snapping at once would cut the last bit of the turn short.
        backToSnapping = setTimeout(() => {
          list.style.scrollSnapType = scrollSnapType;
        }, 500);
      } else {
        const { top, height } = list.getBoundingClientRect();
        turnBy(Math.round((event.clientY - top - height / 2) / rowHeight));
      }
    };

    box.addEventListener('keydown', onKeyDown);
    list.addEventListener('pointerdown', onPointerDown);
    list.addEventListener('pointermove', onPointerMove);
    list.addEventListener('pointerup', onPointerEnd);
    list.addEventListener('pointercancel', onPointerEnd);
    return () => {
      clearTimeout(backToSnapping);
      box.removeEventListener('keydown', onKeyDown);
      list.removeEventListener('pointerdown', onPointerDown);
      list.removeEventListener('pointermove', onPointerMove);
      list.removeEventListener('pointerup', onPointerEnd);
      list.removeEventListener('pointercancel', onPointerEnd);
    };
  }, []);
};

export const snapping: typeof phone.snapping = {
  list: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};
