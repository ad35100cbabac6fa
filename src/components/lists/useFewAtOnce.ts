import { startTransition, useEffect, useState } from 'react';

/** The part of `rows` to draw by now: a few more with each frame, so that no frame waits for all of them. */
export function useFewAtOnce<Row>(rows: readonly Row[], few: number): readonly Row[] {
  const [count, setCount] = useState(few);
  const isWhole = count >= rows.length;
  useEffect(() => {
    if (isWhole) return;
    const frame = requestAnimationFrame(() => startTransition(() => setCount(count + few)));
    return () => cancelAnimationFrame(frame);
  }, [isWhole, count, few]);
  return isWhole ? rows : rows.slice(0, count);
}
