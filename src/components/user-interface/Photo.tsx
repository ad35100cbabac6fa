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
      key={attempt}
      accessibilityLabel=""
      contentFit="cover"
      {...props}
      onError={(event) => {
        props.onError?.(event);
        setHasFailed(true);
      }}
    />
  );
}
