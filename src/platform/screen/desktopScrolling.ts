import type { ScrollView } from 'react-native';

/**
 * Lets a mouse drag a sideways list, and the arrow keys turn its pages. Fingers do both by themselves, so
 * a phone needs nothing. `pageWidth` is absent for a list that rests anywhere. Gives the operation that
 * ends it.
 */
export function scrollByMouseAndKeys(_list: ScrollView, _pageWidth?: number): () => void {
  return () => {};
}
