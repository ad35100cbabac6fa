/*
 * Lets a photo tile be picked up and carried over the mosaic. The pan gesture runs in worklets and
 * moves the tile through shared values, while lifting, a new target and the drop are reported to
 * React with scheduleOnRN. A tile is drawn at its place (left, top) plus the finger's offset (x,
 * y). The parent answers with a new position, index or holdIndex, and the effects here bring both
 * parts back in line.
 */
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Colors } from '@/components/user-interface/Colors';
import type { ProfileEditPhoto } from '../model/ProfileEditPhoto';
import {
  CalculateNewIndexOfPhotoItem,
  CalculateNewPositionOfSinglePhoto,
  type Position,
  tileGap,
} from './photoAreaGeometry';

export type TileProps = {
  picture: ProfileEditPhoto;
  index: number;
  /** The last place that there is. */
  lastIndex: number;
  /** Of a small tile. */
  size: number;
  /**
   * Null while nothing is carried. It stays set while a new order is being saved, so the dropped
   * tile keeps its offset until then.
   */
  holdIndex: number | null;
  /**
   * The place aimed at, not the tile in the hand; that one is holdIndex.
   */
  draggedIndex: number | null;
  isReOrderStateOpen: boolean;
  position: Position;
  openPhotoUpload: () => void;
  openPhotoEdit: (picture: ProfileEditPhoto, startWithDeleteMode: boolean) => void;
  setIsReOrderStateOpen: (isOpen: boolean) => void;
  /** The carried tile and the place that it would fall into. */
  onCarry: (held: number, target: number) => void;
  reOrderCompleted: (held: number, target: number) => void;
  /** The finger was taken away by the system: nothing has moved. */
  onGivenUp: () => void;
};

/**
 * In milliseconds. A shorter touch doesn't start the pan.
 */
const timeToLift = 300;
const glide = { duration: 200 };

/** Lifts the tile after a long press, and lets it follow the finger on the thread that draws. */
export function useCarrying(tile: TileProps) {
  const { index, lastIndex, size, position, holdIndex } = tile;
  const left = useSharedValue(position.left);
  const top = useSharedValue(position.top);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const isLifted = useSharedValue(false);
  const target = useSharedValue(-1);
  /** The large tile goes where the finger is: how far that lies from the middle of a small tile in its corner. */
  const grip = useSharedValue({ x: 0, y: 0 });
  const drawnAt = useRef(index);

  // With the same index, a changed position means making room, so the tile glides. With a new
  // index, place and offset change together to keep their sum: a tile of 104 dropped from 3 on 4
  // goes from 0 + 112 to 112 + 0.
  useLayoutEffect(() => {
    if (drawnAt.current === index) {
      left.set(withTiming(position.left, glide));
      top.set(withTiming(position.top, glide));
      return;
    }
    // The photo has a new place by now, and stands there already.
    drawnAt.current = index;
    left.set(position.left);
    top.set(position.top);
    x.set(0);
    y.set(0);
  }, [index, position.left, position.top, left, top, x, y]);

  const isAnyHeld = holdIndex !== null;
  // Once nothing is held, an offset that is left over runs back to zero. This is what returns a
  // tile after a carry that was given up or an order that could not be saved.
  useEffect(() => {
    if (isAnyHeld) return;
    x.set(withTiming(0, glide));
    y.set(withTiming(0, glide));
  }, [isAnyHeld, x, y]);

  // The gesture calls the parent through this ref, so new callbacks reach it without building the
  // gesture anew in the middle of a carry.
  const latest = useRef(tile);
  latest.current = tile;
  /** A browser takes the end of a drag for a press, too. */
  const wasCarried = useRef(false);

  const gesture = useMemo(() => {
    const targetAt = (offsetX: number, offsetY: number) => {
      'worklet';
      // For the large tile this makes the finger itself the probe. Gripped at 150 with a size of
      // 104, held.x is 98; moved by 100, the probe is at 100 + 98 + 52 = 250.
      const held = grip.get();
      const place = CalculateNewIndexOfPhotoItem(
        offsetX + held.x,
        offsetY + held.y,
        size,
        tileGap,
        index,
      );
      return Math.min(place, lastIndex);
    };
    const lift = () => {
      wasCarried.current = true;
      latest.current.setIsReOrderStateOpen(true);
    };
    const carry = (place: number) => latest.current.onCarry(index, place);
    // A place below zero means that the carry was given up. The mark stays for another 100 ms, so
    // that a press arriving just after the drop is still ignored.
    const drop = (place: number) => {
      latest.current.setIsReOrderStateOpen(false);
      if (place < 0) latest.current.onGivenUp();
      else latest.current.reOrderCompleted(index, place);
      setTimeout(() => {
        wasCarried.current = false;
      }, 100);
    };
    return Gesture.Pan()
      .activateAfterLongPress(timeToLift)
      .onStart((finger) => {
        const fromMiddle = (place: number, moved: number) =>
          index === 0 ? place - moved - size / 2 : 0;
        grip.set({
          x: fromMiddle(finger.x, finger.translationX),
          y: fromMiddle(finger.y, finger.translationY),
        });
        isLifted.set(true);
        // No place is -1, so the first update reports its target even if it is the tile's own
        // place.
        target.set(-1);
        scheduleOnRN(lift);
      })
      .onUpdate(({ translationX, translationY }) => {
        x.set(translationX);
        y.set(translationY);
        const place = targetAt(translationX, translationY);
        // Updates come with each movement of the finger; React hears only of a changed target.
        if (place === target.get()) return;
        target.set(place);
        scheduleOnRN(carry, place);
      })
      .onEnd(({ translationX, translationY }, hasSucceeded) => {
        // Leaves isLifted set, so that onFinalize reports the carry as given up.
        if (!hasSucceeded) return;
        const place = targetAt(translationX, translationY);
        const from = CalculateNewPositionOfSinglePhoto(index, size, tileGap);
        const to = CalculateNewPositionOfSinglePhoto(place, size, tileGap);
        const settle = { duration: 300, dampingRatio: 1 };
        // The offset settles on the distance between the two places, as left and top still belong
        // to the old index.
        x.set(withSpring(to.left - from.left, settle));
        y.set(withSpring(to.top - from.top, settle));
        isLifted.set(false);
        scheduleOnRN(drop, place);
      })
      .onFinalize(() => {
        // Also reached after touches that never lifted the tile and after a finished drop, which
        // has cleared isLifted; neither may report a second time.
        if (!isLifted.get()) return;
        isLifted.set(false);
        scheduleOnRN(drop, -1);
      });
  }, [index, lastIndex, size, isLifted, target, grip, x, y]);

  const pose = useAnimatedStyle(() => ({
    zIndex: isLifted.get() ? 1 : 0,
    backgroundColor: isLifted.get() ? Colors.BrandPink : Colors.White,
    transform: [
      { translateX: left.get() + x.get() },
      { translateY: top.get() + y.get() },
      { scale: withTiming(isLifted.get() ? 1.1 : 1, glide) },
    ],
  }));
  // Ask isPress when a press arrives: it is false from the lift until shortly after the drop.
  return { gesture, pose, isPress: () => !wasCarried.current };
}
