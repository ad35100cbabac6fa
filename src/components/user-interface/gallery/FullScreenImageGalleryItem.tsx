/*
 * Wraps one photo in three gestures, pinch, rotation and pan, that may run together. Each writes
 * to shared values, from which the animated style builds the transform without React drawing the
 * photo again. When a gesture ends or fails, its value goes back to the resting one, so no
 * enlargement or turn outlasts the touch.
 */
import type { ImageSource } from 'expo-image';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { ViewedPhoto } from './ViewedPhoto';

/** A finger has to rest this long before it moves the photo; until then it turns the page. */
const TIME_TO_ACTIVATE_PAN = 400;
const TOUCH_SLOP = 5;

/** A photo that fingers enlarge, turn and move; it returns to its place when they let go. */
export function FullScreenImageGalleryItem(photo: { source: ImageSource; isFirst: boolean }) {
  const scale = useSharedValue(1);
  const rotation = useSharedValue(0);
  const translate = useSharedValue({ x: 0, y: 0 });
  const touchTimer = useSharedValue(0);

  // The shared values keep their identity, so the gestures are built once for each mounted photo
  // and not replaced in the middle of a touch.
  const gesture = useMemo(() => {
    // The scale is held between 0.5 and 3: fingers spread to 4 times their distance still give 3.
    const pinch = Gesture.Pinch()
      .onChange((event) => scale.set(Math.min(3, Math.max(0.5, event.scale))))
      .onFinalize(() => scale.set(1));
    const turn = Gesture.Rotation()
      .onChange((event) => rotation.set(event.rotation))
      .onFinalize(() => rotation.set(0));
    // With manual activation the pan starts only when the touch handler calls activate. Each
    // finger that comes down sets the clock to zero again.
    const move = Gesture.Pan()
      .manualActivation(true)
      .onTouchesDown(() => touchTimer.set(Date.now()))
      .onTouchesMove((event, manager) => {
        if (Date.now() - touchTimer.get() > TIME_TO_ACTIVATE_PAN) return manager.activate();
        const touch = event.changedTouches[0];
        const { x, y } = translate.get();
        if (touch && (Math.abs(x - touch.x) > TOUCH_SLOP || Math.abs(y - touch.y) > TOUCH_SLOP)) {
          manager.fail();
        }
      })
      .onUpdate((event) => {
        // The photo moves with exactly two fingers; a pan by a single finger leaves it in place.
        if (event.numberOfPointers !== 2) return;
        translate.set({ x: event.translationX, y: event.translationY });
      })
      .onFinalize(() => translate.set({ x: 0, y: 0 }));
    return Gesture.Simultaneous(pinch, turn, move);
  }, [scale, rotation, translate, touchTimer]);

  // A quarter turn of the fingers is half of Math.PI, which gives 0.5 * 90 = 45 degrees.
  const pose = useAnimatedStyle(() => ({
    transform: [
      { scale: scale.get() },
      { translateX: translate.get().x },
      { translateY: translate.get().y },
      // Half the fingers' angle.
      { rotate: `${(rotation.get() / Math.PI) * 90}deg` },
    ],
  }));

  return (
    <GestureDetector gesture={gesture} touchAction="pan-x">
      <Animated.View style={[styles.photo, pose]}>
        <ViewedPhoto {...photo} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%' },
});
