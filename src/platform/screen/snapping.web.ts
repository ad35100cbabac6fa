/*
 * Scroll-snap styles for browsers: a row always comes to rest with a place in its centre, and one
 * swipe can't skip a place.
 */
import type { ViewStyle } from 'react-native';

export const snappingRow = { scrollSnapType: 'x mandatory' } as ViewStyle;
export const snappingPlace = { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle;
