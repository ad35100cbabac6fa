/*
 * Draws the birthday scene as a stack of full-size layers, each with an animation of its own. All
 * layers share one view box of 320 by 320, so their drawings line up, and later layers cover
 * earlier ones. The helpers build CSS-style keyframes that only shift and fade a whole layer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { Svg } from '@/platform/svg';
import { Balloon } from './Balloon';
import { Cake, Flames } from './Cake';
import { Confetti } from './Confetti';

const endless = {
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/**
 * The shift is in layout units of the view, not in units of the view box.
 */
const at = (y: number, opacity = 1) => ({ opacity, transform: [{ translateY: y }] });

/**
 * Starts at height, rises to -height and returns, so the loop has no jump. A negative height
 * starts the layer at the top instead, which sets the two pairs of balloons against each other.
 */
const floating = (animationDuration: number, height: number): CSSStyle<ViewStyle> => ({
  ...endless,
  animationDuration,
  animationName: { from: at(height), '50%': at(-height), to: at(height) },
});

/**
 * Moves 17 units in each quarter of the 4200 ms, so the speed is even. The jump from 34 back to
 * -34 is unseen because the opacity is 0 at both ends. A delay of -2100 starts a layer half a
 * cycle ahead, so one throw is fully visible while the other is fading.
 */
const falling = (animationDelay: number): CSSStyle<ViewStyle> => ({
  ...endless,
  animationTimingFunction: 'linear',
  animationDuration: 4200,
  animationDelay,
  animationName: { from: at(-34, 0), '25%': at(-17), '75%': at(17), to: at(34, 0) },
});

const flickering: CSSStyle<ViewStyle> = {
  ...endless,
  animationDuration: 900,
  animationName: { from: at(0), '35%': at(-1.5, 0.75), '70%': at(0.5, 0.95), to: at(0) },
};

function Layer({ moving, children }: { moving?: CSSStyle<ViewStyle>; children: ReactNode }) {
  // With reduced motion the animation is left out, and the layer rests unshifted and fully opaque.
  const standsStill = useReducedMotion();
  return (
    <Animated.View style={[StyleSheet.absoluteFill, !standsStill && moving]}>
      <Svg width="100%" height="100%" viewBox="0 0 320 320" fill="none" aria-hidden>
        {children}
      </Svg>
    </Animated.View>
  );
}

/** A birthday cake under floating balloons. Fills the place it is given, and moves for all who like that. */
export const BirthdayPicture = () => (
  <View style={styles.stage}>
    <Layer moving={falling(0)}>
      <Confetti turn={0} />
    </Layer>
    <Layer moving={falling(-2100)}>
      <Confetti turn={180} />
    </Layer>
    <Layer moving={floating(5200, 6)}>
      <Balloon x={66} y={96} color="#52B3B3" />
      <Balloon x={262} y={84} color="#F2A35E" />
    </Layer>
    <Layer moving={floating(4300, -7)}>
      <Balloon x={108} y={58} color="#FF427A" />
      <Balloon x={220} y={52} color="#FF8FA3" />
    </Layer>
    <Layer>
      <Cake />
    </Layer>
    <Layer moving={flickering}>
      <Flames />
    </Layer>
  </View>
);

const styles = StyleSheet.create({
  stage: { flex: 1, alignSelf: 'stretch', overflow: 'hidden' },
});
