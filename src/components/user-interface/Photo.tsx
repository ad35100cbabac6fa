import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { useLoadedAhead } from './photosAhead';

/** A picture from the server. What got lost on a bad line is asked for again, ever less often. */
export function Photo(given: ImageProps) {
  const props = useLoadedAhead(given);
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(
      () => {
        setHasFailed(false);
        setAttempt(attempt + 1);
      },
      2_000 * 2 ** attempt,
    );
    return () => clearTimeout(timer);
  }, [hasFailed, attempt]);

  return (
    <Image
      key={hasFailed ? 'failed' : attempt}
      accessibilityLabel=""
      contentFit="cover"
      {...props}
      // Browsers draw a torn picture in the place of a lost one, and a frame in that of none.
      {...((hasFailed || props.source === '') && { source: null })}
      onError={(event) => {
        props.onError?.(event);
        setHasFailed(true);
      }}
    />
  );
}
