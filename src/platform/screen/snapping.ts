import type { ViewStyle } from 'react-native';

/** For a row whose places are narrower than itself. Phones snap by the list's own `snapToInterval`. */
export const snappingRow: ViewStyle = {};
export const snappingPlace: ViewStyle = {};
