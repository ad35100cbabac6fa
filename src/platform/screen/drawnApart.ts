import type { ViewStyle } from 'react-native';

/** For the rows of a long list: a change of one leaves the others as they are drawn. Phones do so by themselves. */
export const drawnApart: ViewStyle = {};
