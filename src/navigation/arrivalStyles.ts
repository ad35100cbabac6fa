import { StyleSheet } from 'react-native';

/** How a screen comes to the front in a browser. On its own: the first screen needs none of it. */
export const arrivalStyles = StyleSheet.create({
  // Only browsers know these, and their types are the phones'.
  entering: {
    animationDuration: '180ms',
    animationTimingFunction: 'ease-out',
    animationKeyframes: {
      from: { opacity: 0, transform: 'translateX(24px)', pointerEvents: 'none' },
      '99%': { pointerEvents: 'none' },
      to: { opacity: 1, transform: 'translateX(0)' },
    },
  } as object,
  // The second tap of a double tap is not for what has just come to the front.
  arriving: {
    animationDuration: '200ms',
    animationKeyframes: { from: { pointerEvents: 'none' }, '99%': { pointerEvents: 'none' } },
  } as object,
});
