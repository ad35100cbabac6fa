import type { ViewStyle } from 'react-native';

/** Cuts off what lies beside a view, without letting it be scrolled into sight. */
export const clipped: ViewStyle = { overflow: 'hidden' };
