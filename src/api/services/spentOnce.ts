import { getStoreState } from '@/store/store';
import { count } from './messageServices';
import type { WasDone } from './onceOnly';

/**
 * How a boost or a super like is spent only once: it was, when the server counts fewer than the phone did. A super
 * like that is tried again for the same member is the same; so is a boost, until the phone knows that fewer are left.
 */
export function spentOnce(kind: 'remaining_boosts' | 'remaining_superlikes', userId?: number) {
  const before = getStoreState().temporaryAppState.userInventory[kind];
  const wasDone: WasDone = async () => {
    const inventory = await count.get.MeAvailableBoostsSuperlikes();
    if (!inventory) throw new Error('No inventory');
    return inventory[kind] < before;
  };
  return { wasDone, contents: [userId ?? before] };
}
