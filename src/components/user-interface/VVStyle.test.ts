/*
 * Loads VVStyle afresh for each made-up window and platform, then checks the size classes at their
 * edges and the font styles. Both depend on modules that are replaced before the load.
 */
import type { PlatformName } from '@/platform/platform';

/** The helpers take the window and the platform once, when they are loaded. */
function styleOn(platform: PlatformName, width = 400, height = 900) {
  // The order matters: the reset drops the loaded copy, the mocks are set, and only then does
  // `require` evaluate VVStyle again. `doMock` isn't hoisted as `mock` is, so it can use the
  // arguments.
  jest.resetModules();
  jest.doMock('@/platform/platform', () => ({ isAndroid: () => platform === 'android' }));
  jest.doMock('@/platform/screen/windowSize', () => ({ windowSize: () => ({ width, height }) }));
  return (require('./VVStyle') as typeof import('./VVStyle')).VVStyle;
}

// 850.9 is floored to 850 and misses 'sm'. 414 x 800 is wide enough for 'sm' but too low even for
// 'xs', as both sides must pass.
test.each([
  [391, 851, 'sm'],
  [391, 850.9, 'xs'],
  [390, 900, 'xs'],
  [376, 821, 'xs'],
  [375.9, 900, 'xxs'],
  [414, 800, 'xxs'],
])('a window of %d x %d is of the class %s', (width, height, size) => {
  const style = styleOn('ios', width, height);
  expect(style.deviceSize).toBe(size);
  const classes = ['xxs', 'xs', 'sm'];
  const own = classes.indexOf(size);
  // For 'xs', `own` is 1: bigger-or-equal gives true, true, false, and smaller-or-equal gives
  // false, true, true.
  expect(classes.map(style.isDeviceBiggerOrEqual)).toEqual([0, 1, 2].map((each) => own >= each));
  expect(classes.map(style.isDeviceSmallerOrEqual)).toEqual([0, 1, 2].map((each) => own <= each));
  // An unknown class is neither bigger nor smaller.
  expect(style.isDeviceBiggerOrEqual('md') || style.isDeviceSmallerOrEqual('md')).toBe(false);
});

test.each([
  [undefined, undefined, '400', 'normal', 'Poppins', '-Regular'],
  ['600', 'Montserrat', '600', 'normal', 'Montserrat', '-SemiBold'],
  ['300-Italic', 'Montserrat', '300', 'italic', 'Montserrat', '-Light'],
  ['500-italic', 'Poppins', '500', 'italic', 'Poppins', '-Medium'],
  ['500-Italic', 'Poppins', '500-Italic', 'normal', 'Poppins', '-Regular'],
  ['450', 'Poppins', '450', 'normal', 'Poppins', '-Regular'],
])('the font %s of %s', (weight, family, fontWeight, fontStyle, name, suffix) => {
  const font = { fontWeight, fontStyle };
  expect(styleOn('android').fontSetter(weight, family)).toEqual({
    ...font,
    fontFamily: name + suffix,
  });
  // Only Android gets the weight as a suffix of the family name.
  expect(styleOn('ios').fontSetter(weight, family)).toEqual({ ...font, fontFamily: name });
});

test('an empty family leaves the choice to the system', () => {
  expect(styleOn('android').fontSetter('700', '')).toEqual({
    fontWeight: '700',
    fontStyle: 'normal',
  });
});
