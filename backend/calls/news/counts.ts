/*
 * Answers with a member's counts, their stock of boosts and superlikes, and whether they are a
 * developer.
 */
import type { DevStatusAnswer, InventoryRecord } from '../../../src/api/records';
import type { Calls } from '../../callTable';
import { countsOf } from '../../world/counts';
import { type Member, now } from '../../world/world';

export function inventoryOf(member: Member): InventoryRecord {
  const { superlikes, boosts, boostEndsAt, isExtendedBoost } = member;
  // A started second counts as a whole one, so 1,500 ms left gives 2, and a boost that has run out
  // gives 0 instead of a negative number.
  return {
    remaining_superlikes: superlikes,
    remaining_boosts: boosts,
    remaining_boost_seconds: Math.max(0, Math.ceil((boostEndsAt - now()) / 1_000)),
    is_extended_boost: isExtendedBoost,
  };
}

export function addCounts(calls: Calls) {
  calls.get('me/counts', ({ world, viewer }) => ({ data: countsOf(world, viewer) }));
  calls.get('me/available-boosts-superlikes', ({ viewer }) => ({ data: inventoryOf(viewer) }));
  calls.get('check_dev_status', ({ viewer }) => {
    const data: DevStatusAnswer = { is_this_user_authorized: viewer.isDeveloper };
    return { data };
  });
}
