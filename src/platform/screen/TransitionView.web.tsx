import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { elementOf } from './elementOf.web';
import type * as phone from './TransitionView';

const usualCurve: phone.Curve = [0.42, 0, 1, 1];

/** The browser's own transitions, which go on while the page is busy. Who wants less motion gets fades only. */
export const TransitionView: typeof phone.TransitionView = ({
  pose,
  from,
  duration,
  delay = 0,
  curve = usualCurve,
  style,
  ...rest
}) => {
  const view = useRef<View>(null);
  const [hasStarted, setHasStarted] = useState(from === undefined);
  const { opacity, translateX, translateY } = hasStarted || !from ? pose : from;
  const moves = translateX !== undefined || translateY !== undefined;

  useLayoutEffect(() => {
    if (hasStarted || !view.current) return;
    // A transition needs a first pose that the browser has taken note of: reading the style makes it do so.
    void getComputedStyle(elementOf(view.current)).opacity;
    setHasStarted(true);
  }, [hasStarted]);

  // What comes in from the side lies beside the screen while it is away: it jumps there.
  const keepsStill = moves && matchMedia('(prefers-reduced-motion: reduce)').matches;
  const glide = {
    transitionProperty: keepsStill ? 'opacity' : 'opacity, transform',
    transitionDuration: `${duration}ms`,
    transitionDelay: `${delay}ms`,
    transitionTimingFunction: `cubic-bezier(${curve.join(',')})`,
  } as object;
  return (
    <View
      {...rest}
      ref={view}
      style={[
        style,
        glide,
        { opacity },
        moves && {
          transform: [
            { translateX: translateX ?? 0 },
            { translateY: keepsStill ? 0 : (translateY ?? 0) },
          ],
        },
      ]}
    />
  );
};
