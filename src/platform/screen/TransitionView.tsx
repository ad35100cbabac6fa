/*
 * Keeps opacity and both offsets in animated values that outlive each render. A render with
 * another target or timing makes the effect stop the running glide and start a new one, which
 * moves all three together; the style is bound to the values, so no frame needs a render.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

export type Pose = { opacity: number; translateX?: number; translateY?: number };
/** A cubic Bézier's two control points. */
export type Curve = readonly [x1: number, y1: number, x2: number, y2: number];
export type TransitionProps = Omit<ViewProps, 'ref'> & {
  pose: Pose;
  /** The pose it is first drawn in, to move from there at once. */
  from?: Pose;
  /** Milliseconds. */
  duration: number;
  delay?: number;
  curve?: Curve;
};

const usualCurve: Curve = [0.42, 0, 1, 1];

/** A view that glides to each new pose, on the thread that draws. */
export function TransitionView({
  pose,
  from = pose,
  duration,
  delay = 0,
  curve = usualCurve,
  style,
  ...rest
}: TransitionProps) {
  // The initial value is read at the first render only: a later change of `from` moves nothing.
  const [opacity] = useState(() => new Animated.Value(from.opacity));
  const [translateX] = useState(() => new Animated.Value(from.translateX ?? 0));
  const [translateY] = useState(() => new Animated.Value(from.translateY ?? 0));
  const moves = pose.translateX !== undefined || pose.translateY !== undefined;
  const targetX = pose.translateX ?? 0;
  const targetY = pose.translateY ?? 0;
  // Taken apart into numbers for the effect's dependencies: a caller's new array with the same
  // four numbers would otherwise start the glide anew at each render.
  const [x1, y1, x2, y2] = curve;

  useEffect(() => {
    const how = { duration, delay, easing: Easing.bezier(x1, y1, x2, y2), useNativeDriver: true };
    const glide = Animated.parallel([
      Animated.timing(opacity, { toValue: pose.opacity, ...how }),
      Animated.timing(translateX, { toValue: targetX, ...how }),
      Animated.timing(translateY, { toValue: targetY, ...how }),
    ]);
    glide.start();
    // The values stay where the glide was stopped, so the next one sets off from there without a
    // jump.
    return () => glide.stop();
  }, [
    opacity,
    translateX,
    translateY,
    pose.opacity,
    targetX,
    targetY,
    duration,
    delay,
    x1,
    y1,
    x2,
    y2,
  ]);

  // Overlapping children fade as one picture instead of showing through each other.
  return (
    <Animated.View
      needsOffscreenAlphaCompositing
      {...rest}
      style={[style, { opacity }, moves && { transform: [{ translateX }, { translateY }] }]}
    />
  );
}
