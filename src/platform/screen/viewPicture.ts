import { PixelRatio, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { isIOS } from '../platform';

let turn: Promise<unknown> = Promise.resolve();

/** Browsers draw texts before their fonts are there; phones bring the fonts along. */
export const fontsAreHere = async (): Promise<void> => {};

/**
 * Draws what a view shows into a picture of this size in pixels, and gives its address. One after the other:
 * each takes a good part of an older phone's memory.
 */
export function takePicture(view: View, width: number, height: number): Promise<string> {
  // The iPhone's half counts in layout units, Android's in pixels.
  const density = isIOS() ? PixelRatio.get() : 1;
  const picture = turn.then(() =>
    captureRef(view, { format: 'png', width: width / density, height: height / density }),
  );
  turn = picture.catch(() => {});
  return picture;
}
