import { IsUserMale } from '@/store/session';
import type { InAppNotification } from './InAppNotification';

type Kind = InAppNotification['notificationType'];
export type Disturbance = Pick<InAppNotification, 'notificationType'> & { at: number };

const weights: Record<Kind, number> = {
  visit: 4,
  wink: 3,
  favorite: 1,
  like: 0.5,
  message: 0.1,
  forced: 0,
};
const mostDisturbance = 10;

/** Banners count less the older they are; at ten seconds they come back for a while. */
export function notificationTimeDisturbanceMultipliers(at: number, now = Date.now()): number {
  const age = (now - at) / 1_000;
  if (age > 60) return 0;
  return age > 10 ? (60 - age) * 0.005 : (10 - age) * 0.1;
}

/** Whether one more banner is bearable after those that the member has seen lately. */
export function clientSideDisturbanceDecider(
  seen: readonly Disturbance[],
  offered: Disturbance,
): boolean {
  const now = offered.at;
  const load = [...seen, offered].reduce(
    (sum, { notificationType, at }) =>
      sum + weights[notificationType] * notificationTimeDisturbanceMultipliers(at, now),
    0,
  );
  // Sums of fractions miss a whole number by a hair.
  return load * (IsUserMale() ? 0.3 : 1) < mostDisturbance + 1e-9;
}
