import { useCallback, useEffect, useState } from 'react';

/** Milliseconds from the edge to the place of a layer, and back. */
export const SLIDE_DURATION = 300;

/** A layer that comes in from the side. */
export function useSlide() {
  const [state, setState] = useState<'never' | 'open' | 'leaving' | 'away'>('never');
  useEffect(() => {
    if (state !== 'leaving') return;
    const timer = setTimeout(() => setState('away'), SLIDE_DURATION);
    return () => clearTimeout(timer);
  }, [state]);
  const open = useCallback(() => setState('open'), []);
  const close = useCallback(
    () => setState((current) => (current === 'open' ? 'leaving' : current)),
    [],
  );
  return {
    isOpen: state === 'open',
    /** Until it has slid out. */
    isSeen: state === 'open' || state === 'leaving',
    /** It keeps its contents when it goes, and has none before it first comes. */
    wasOpened: state !== 'never',
    open,
    close,
  };
}
