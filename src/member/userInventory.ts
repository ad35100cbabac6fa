import { api } from '@/api/api';
import type { InventoryRecord } from '@/api/records';
import { GetUserId } from '@/store/session';
import { dispatchWithPromise, store } from '@/store/store';

/** Keeps the running boost's end as a time of this device. */
export function CalculateAndStoreCurrentBoostStatusForTheUser(inventory: InventoryRecord): void {
  store.dispatch({
    type: 'SET_USER_CURRENT_BOOST_STATUS',
    object: {
      expiresAt: new Date(Date.now() + inventory.remaining_boost_seconds * 1000),
      isExtendedBoost: inventory.is_extended_boost,
    },
  });
}

/** Refreshes the member's boosts and super likes and gives them; fails with false. */
export async function GetUserInventoryStatusWithPromise(): Promise<InventoryRecord> {
  const memberId = GetUserId();
  const inventory = await api.count.get.MeAvailableBoostsSuperlikes().catch(() => undefined);
  // Another member may have logged in while the answer was on its way.
  if (!inventory || GetUserId() !== memberId) return Promise.reject(false);
  CalculateAndStoreCurrentBoostStatusForTheUser(inventory);
  await dispatchWithPromise({ type: 'SET_USER_INVENTORY_STATUS', object: inventory });
  return inventory;
}

/** Refreshes the member's boosts and super likes; a failure leaves the last ones. */
export function GetUserInventoryStatus(): void {
  GetUserInventoryStatusWithPromise().catch(() => {});
}
