import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';

/** A picture from the server. What got lost on a bad line is asked for again, ever less often. */
export function Photo(props: ImageProps) {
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
      // For an empty address browsers draw the frame of a missing picture.
      source={props.source || undefined}
      onError={(event) => {
        props.onError?.(event);
        setHasFailed(true);
      }}
    />
  );
}
