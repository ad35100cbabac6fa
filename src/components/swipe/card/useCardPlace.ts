import { type RefObject, useRef } from 'react';
import type { NativeScrollEvent, ScrollView } from 'react-native';

/** How far down whose card was read. It outlives the screen, which another tab may close. */
let left = { userId: 0, y: 0, bottom: 0 };

/** Opens a card where the member left it. */
export function useCardPlace(userId: number, list: RefObject<ScrollView | null>) {
  const wanted = useRef(left.userId === userId && left.y > 0 ? left : undefined);
  return {
    note({ contentOffset: { y }, layoutMeasurement }: NativeScrollEvent) {
      left = { userId, y, bottom: Math.floor(y + layoutMeasurement.height) };
    },
    /** The card grows section by section, until the place is there. */
    findAgain(_width: number, height: number) {
      const place = wanted.current;
      if (place?.userId !== userId || height < place.bottom) return;
      list.current?.scrollTo({ y: place.y, animated: false });
      wanted.current = undefined;
    },
  };
}
