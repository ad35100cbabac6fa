import { getStoreState } from '@/store/store';
import type { InventoryRecord } from '../records';
import type { WasDone } from './onceOnly';
import { registry } from './registry';

/** Whether the server counts fewer boosts or super likes than the phone did when one was asked for. */
export function wasSpent(kind: 'remaining_boosts' | 'remaining_superlikes'): WasDone {
  const before = getStoreState().temporaryAppState.userInventory[kind];
  return async () => {
    const inventory: InventoryRecord | undefined =
      await registry.count.get.MeAvailableBoostsSuperlikes();
    if (!inventory) throw new Error('No inventory');
    return inventory[kind] < before;
  };
}
