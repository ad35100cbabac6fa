/*
 * Animates the height of an outer view from 0 to the measured height of its children within 220
 * ms, and again whenever that measure changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Gives its content room little by little, so that nothing below it jumps. */
export function Unfolding({ children }: { children: ReactNode }) {
  const height = useSharedValue(0);
  const room = useAnimatedStyle(() => ({ height: height.get() }));
  return (
    <Animated.View style={[styles.room, room]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) =>
          height.set(withTiming(nativeEvent.layout.height, { duration: 220 }))
        }
      >
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * The content is out of the flow and has no bottom, so it is laid out at its natural height even
 * while the room around it is 0 high and cuts it off.
 */
const styles = StyleSheet.create({
  room: { width: '100%', overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
