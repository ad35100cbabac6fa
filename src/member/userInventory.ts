import { api } from '@/api/api';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';

/** Refreshes the member's boosts and super likes; a failure leaves the last ones. */
export function GetUserInventoryStatus(): void {
  const memberId = GetUserId();
  api.count.get.MeAvailableBoostsSuperlikes().then(
    (inventory) => {
      // Another member may have logged in while the answer was on its way.
      if (GetUserId() !== memberId) return;
      if (!inventory) return;
      store.dispatch({
        type: 'SET_USER_CURRENT_BOOST_STATUS',
        object: {
          expiresAt: new Date(Date.now() + inventory.remaining_boost_seconds * 1000),
          isExtendedBoost: inventory.is_extended_boost,
        },
      });
      store.dispatch({ type: 'SET_USER_INVENTORY_STATUS', object: inventory });
    },
    () => {},
  );
}
