import { startTransition, useEffect, useState } from 'react';

/**
 * True until a screen's first frame stands. What nobody reads or uses in that moment is drawn right after it,
 * so that the first words come sooner.
 */
export function useFirstFrame(): boolean {
  const [isFirst, setFirst] = useState(true);
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => startTransition(() => setFirst(false)));
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return isFirst;
}
