import { useCallback, useEffect, useRef } from 'react';

/** Tells whether the component is still there when an answer comes: `if (!isThere()) return;` */
export function useIsThere(): () => boolean {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return useCallback(() => isThere.current, []);
}
