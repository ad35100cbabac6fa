import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds. */
const duration = 200;

/** Lies over what has just come up: the second tap of a double tap was meant for what is below. */
export function DoubleTapShield() {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), duration);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : <View style={StyleSheet.absoluteFill} />;
}
