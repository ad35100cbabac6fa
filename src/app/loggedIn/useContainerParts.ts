import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { allParts, createPartsToggle } from './containerParts';

/** Which parts the container draws now, the tab bar's place, and the operation that changes both. */
export function useContainerParts() {
  const [parts, setParts] = useState(allParts);
  const offset = useSharedValue(0);
  const [{ toggle, stop }] = useState(() =>
    createPartsToggle(setParts, (place, duration) =>
      offset.set(duration === 0 ? place : withTiming(place, { duration })),
    ),
  );
  useEffect(() => stop, [stop]);
  const tabBarPlace = useAnimatedStyle(() => ({ marginBottom: offset.get() }));
  return { parts, tabBarPlace, toggle };
}
