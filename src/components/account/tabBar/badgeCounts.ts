/*
 * Turns the server's counts into the names that the tabs use, with zero for whatever is absent.
 */
import type { CountsRecord } from '@/api/records';

/** What waits for the member in each area. */
export const noBadgeCounts = {
  messages: 0,
  matches: 0,
  visits: 0,
  favorites: 0,
  winks: 0,
  notifications: 0,
  unseenSwipeLikes: 0,
  swipeCandidates: 0,
};
/**
 * Derived from the zero values, so a count added there must also be filled in by `badgeCountsOf`.
 */
export type BadgeCounts = typeof noBadgeCounts;

/**
 * `??` replaces null as well as undefined, so callers can compare and print without checks.
 */
export const badgeCountsOf = (counts: Partial<CountsRecord>): BadgeCounts => ({
  messages: counts.count_unread_messages ?? 0,
  matches: counts.count_all_unseen_matches ?? 0,
  visits: counts.count_new_profile_visitors ?? 0,
  favorites: counts.count_notseen_favoredby ?? 0,
  winks: counts.count_unseen_winks ?? 0,
  notifications: counts.count_unseen_notifications ?? 0,
  unseenSwipeLikes: counts.count_unseen_swipe_likes ?? 0,
  swipeCandidates: counts.count_swipe_candidates ?? 0,
});
