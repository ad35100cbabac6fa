import type { LikeItem } from '@/api/records';

const keys = ['character', 'hobby', 'lifestyle', 'zodiac'] as const;
type HarmonyKey = (typeof keys)[number];

type Harmony = LikeItem['interaction']['harmony'];

/** The side on which two members fit best, of those that have a score. */
export function findTheMax(harmony: Partial<Record<HarmonyKey, number | null>> | Harmony | null): {
  key: HarmonyKey;
  value: number;
} {
  let best: { key: HarmonyKey; value: number } = { key: 'character', value: 0 };
  for (const key of keys) {
    const value = harmony?.[key] ?? 0;
    if (value > best.value) best = { key, value };
  }
  return best;
}
