import { getStoreState } from '@/store/store';
import { count } from './messageServices';
import type { WasDone } from './onceOnly';

/**
 * How a boost or a super like is spent only once: it was, when the server counts fewer than the phone did. One that
 * is tried again is the same, until the phone has learned that fewer are left.
 */
export function spentOnce(kind: 'remaining_boosts' | 'remaining_superlikes', userId?: number) {
  const before = getStoreState().temporaryAppState.userInventory[kind];
  const wasDone: WasDone = async () => {
    const inventory = await count.get.MeAvailableBoostsSuperlikes();
    if (!inventory) throw new Error('No inventory');
    return inventory[kind] < before;
  };
  return { wasDone, contents: [before, userId] };
}
