import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { fontsAreHere, takePicture } from '@/platform/screen/viewPicture';
import { canvasSize } from './canvas';

/** Nobody waits longer for a photo on a bad line. */
const longestWait = 10_000;

/** Takes the picture of a slide, once and as soon as everything on it is there. */
export function useSlidePicture(isDrawn: boolean, writeImage: (address: string) => void) {
  const canvas = useRef<View>(null);
  const [hasFonts, setHasFonts] = useState(false);
  const [hasWaited, setHasWaited] = useState(false);
  const isReady = hasWaited || (isDrawn && hasFonts);

  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), longestWait);
    void fontsAreHere().then(() => setHasFonts(true));
    return () => clearTimeout(timer);
  }, []);

  const write = useEffectEvent(writeImage);
  useEffect(() => {
    if (!isReady || !canvas.current) return;
    let isGone = false;
    takePicture(canvas.current, canvasSize.width, canvasSize.height).then(
      (address) => !isGone && write(address),
      () => {},
    );
    return () => {
      isGone = true;
    };
  }, [isReady]);

  return canvas;
}
