import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds: as long as a modal needs until it can be seen. */
const duration = 300;

/** Lies over what has just come up or back: the second tap of a double tap was meant for what is below. */
export function DoubleTapShield() {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), duration);
    return () => clearTimeout(timer);
  }, []);
  // Phones leave out a view that draws nothing, unless it is told to stay.
  return isOver ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
