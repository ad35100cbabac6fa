import { Image, type ImageProps } from 'expo-image';
import { useMemo } from 'react';

const photosHere = new Set<string>();

/** Loads a photo that will be wanted soon. If it can't be had now, it comes when it is shown. */
export async function loadAhead(url: string): Promise<void> {
  const isHere = await Image.prefetch(url).catch(() => false);
  if (isHere) photosHere.add(url);
}

/** What was loaded ahead stands there at once, where others fade in. */
export function useLoadedAhead(props: ImageProps): ImageProps {
  const { source } = props;
  const isHere = useMemo(() => typeof source === 'string' && photosHere.has(source), [source]);
  return isHere ? { ...props, transition: null, loading: 'eager' } : props;
}
