import { useEffect, useState } from 'react';

/** Milliseconds: until a new order has been seen. */
const shieldedFor = 300;

/**
 * True for a moment after rows or tiles have changed places: a tap that comes then was meant for what lay there
 * before. Let it through to nothing with `pointerEvents: hasMoved ? 'none' : 'auto'` on the scrolled content,
 * which scrolls all the same. `order` names what is shown, in its order.
 */
export function useHasMoved(order: string): boolean {
  const [seen, setSeen] = useState(order);
  useEffect(() => {
    if (order === seen) return;
    const timer = setTimeout(() => setSeen(order), shieldedFor);
    return () => clearTimeout(timer);
  }, [order, seen]);
  return order !== seen;
}
