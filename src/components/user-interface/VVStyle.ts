/*
 * Measures the window once at load and derives from it the size class, the rounded sizes and the
 * comparisons that screens use. It also holds the shared shadows and builds the font styles, so
 * the values stay fixed for as long as the module is loaded.
 */
import type { TextStyle } from 'react-native';
import { fontFamily } from '@/platform/screen/fontFamily';
import { windowSize } from '@/platform/screen/windowSize';

type SizeClass = 'sm' | 'xs' | 'xxs';
/**
 * From small to large; the comparisons below rely on this order.
 */
const sizeClasses: string[] = ['xxs', 'xs', 'sm'];

const { width, height } = windowSize();
const deviceWidth = Math.floor(width);
const deviceHeight = Math.floor(height);
/**
 * Both sides must pass: 391 x 851 is 'sm', 390 x 900 is 'xs', and 414 x 800 is 'xxs'.
 */
const deviceSize: SizeClass =
  deviceWidth > 390 && deviceHeight > 850
    ? 'sm'
    : deviceWidth > 375 && deviceHeight > 820
      ? 'xs'
      : 'xxs';

/** A weight and a family as a text style. */
function fontSetter(weight = '400', family = 'Poppins'): TextStyle {
  const italic = weight === '300-Italic' || weight === '500-italic';
  // '300-Italic' becomes the weight '300' with the style 'italic'.
  const plainWeight = italic ? weight.slice(0, 3) : weight;
  return {
    fontWeight: plainWeight as TextStyle['fontWeight'],
    fontStyle: italic ? 'italic' : 'normal',
    ...(family === '' ? {} : { fontFamily: fontFamily(family, plainWeight) }),
  };
}

/** Sizes, shadows and fonts that every drawn element goes through. */
export const VVStyle = {
  // Returns the value unscaled, or 12 when none is given.
  responsiveSize: (value = 12) => value,
  responsiveSizeVertical: (value = 12) => value,
  deviceSize,
  deviceWidth,
  deviceHeight,
  deviceAspectRatio: deviceWidth / deviceHeight,
  // Without the `includes` check an unknown class would have index -1, and every device would
  // count as bigger.
  isDeviceBiggerOrEqual: (size: string) =>
    sizeClasses.includes(size) && sizeClasses.indexOf(deviceSize) >= sizeClasses.indexOf(size),
  isDeviceSmallerOrEqual: (size: string) =>
    sizeClasses.includes(size) && sizeClasses.indexOf(deviceSize) <= sizeClasses.indexOf(size),
  defaultShadow: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  defaultSoftShadow: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 5,
    elevation: 2,
  },
  fontSetter,
  fontWeights: {
    fontRegular: fontSetter('400'),
    fontMedium: fontSetter('500'),
    fontSemiBold: fontSetter('600'),
    fontBold: fontSetter('700'),
  },
};
