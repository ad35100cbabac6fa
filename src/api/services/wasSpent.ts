import { getStoreState } from '@/store/store';
import { count } from './messageServices';
import type { WasDone } from './onceOnly';

/** Whether the server counts fewer boosts or super likes than the phone did when one was asked for. */
export function wasSpent(kind: 'remaining_boosts' | 'remaining_superlikes'): WasDone {
  const before = getStoreState().temporaryAppState.userInventory[kind];
  return async () => {
    const inventory = await count.get.MeAvailableBoostsSuperlikes();
    if (!inventory) throw new Error('No inventory');
    return inventory[kind] < before;
  };
}
