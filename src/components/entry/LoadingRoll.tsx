/*
 * Draws a white disc with a ring on which a coloured arc goes round. One animated value runs from
 * 0 to 1 again and again while the component is mounted, and its translation into degrees turns
 * the whole disc.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { isBrowser } from '@/platform/platform';

/**
 * Width and height of the disc, and also the extra distance that lifts it above the given bottom.
 */
const side = VVStyle.responsiveSize(50);

/** Turns above the bottom edge while a login or sign-up is running. */
export function LoadingRoll({ bottom }: { bottom: number }) {
  // The initialiser runs once, so a new render does not put the turn back to its start.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Linear easing and an end at 360deg, which looks like 0deg, let one round of 900 ms pass into
    // the next without a jump.
    const rolling = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 900,
        easing: Easing.linear,
        useNativeDriver: !isBrowser(),
      }),
    );
    rolling.start();
    // Without this the loop would run on after unmounting.
    return () => rolling.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  // The ring is 2π · 11 ≈ 69 units long, so the dash of 22 covers about a third of it, and the gap
  // of 70 leaves no room for a second dash.
  return (
    <Animated.View
      accessibilityRole="progressbar"
      testID="entry_loading"
      style={[styles.disc, { bottom: bottom + side, transform: [{ rotate }] }]}
    >
      <Svg width={26} height={26} viewBox="0 0 26 26" fill="none">
        <Circle cx="13" cy="13" r="11" stroke={Colors.BrandLightBackgroundColor} strokeWidth="3" />
        <Circle
          cx="13"
          cy="13"
          r="11"
          stroke={Colors.BrandColor}
          strokeWidth="3"
          strokeLinecap="round"
          strokeDasharray="22 70"
        />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: side,
    height: side,
    borderRadius: side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    pointerEvents: 'none',
    ...VVStyle.defaultSoftShadow,
  },
});
