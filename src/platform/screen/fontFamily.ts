import { isAndroid } from '../platform';

const androidSuffixes: Record<string, string> = {
  '100': '-Thin',
  '200': '-ExtraLight',
  '300': '-Light',
  '400': '-Regular',
  '500': '-Medium',
  '600': '-SemiBold',
  '700': '-Bold',
  '800': '-ExtraBold',
  '900': '-Black',
};

/** The name that the system knows a font by: Android has one of its own for each weight. */
export const fontFamily = (family: string, weight: string): string =>
  isAndroid() ? family + (androidSuffixes[weight] ?? '-Regular') : family;
