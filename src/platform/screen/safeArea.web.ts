import { useEffect, useState } from 'react';
import type * as phone from './safeArea';

/** The page tells its edges in two properties of its own: nothing else can read them. */
function read() {
  const page = getComputedStyle(document.documentElement);
  const edge = (name: string) => Number.parseFloat(page.getPropertyValue(name)) || 0;
  return { top: edge('--top-edge'), bottom: edge('--bottom-edge') };
}

export const useSafeArea: typeof phone.useSafeArea = () => {
  const [area, setArea] = useState(read);
  useEffect(() => {
    const follow = () => setArea(read);
    window.addEventListener('resize', follow);
    return () => window.removeEventListener('resize', follow);
  }, []);
  return area;
};
