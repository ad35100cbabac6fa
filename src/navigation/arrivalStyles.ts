import { StyleSheet } from 'react-native';

/** The second tap of a double tap is not for what has just come to the front. */
const doubleTap = '300ms';

/** How a screen comes to the front in a browser. On its own: the first screen needs none of it. */
export const arrivalStyles = StyleSheet.create({
  // Only browsers know these, and their types are the phones'.
  entering: {
    animationDuration: doubleTap,
    animationTimingFunction: 'ease-out',
    animationKeyframes: {
      from: { opacity: 0, transform: 'translateX(24px)', pointerEvents: 'none' },
      '60%': { opacity: 1, transform: 'translateX(0)' },
      '99%': { pointerEvents: 'none' },
      to: { opacity: 1, transform: 'translateX(0)' },
    },
  } as object,
  arriving: {
    animationDuration: doubleTap,
    animationKeyframes: { from: { pointerEvents: 'none' }, '99%': { pointerEvents: 'none' } },
  } as object,
});
