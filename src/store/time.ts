const second = 1000;
const lengths = new Map([
  ['second', second],
  ['minute', 60 * second],
  ['hour', 3600 * second],
  ['day', 86_400 * second],
  ['week', 7 * 86_400 * second],
  ['month', 30 * 86_400 * second],
  ['year', 365 * 86_400 * second],
]);

/** A unit's length in milliseconds; an unknown unit counts one. */
export const timeUnitLength = (unit: string): number => lengths.get(unit) ?? 1;

/** True when more than the given span lies between the start and now, all in milliseconds. */
export const isEnoughTimePassed = (now: number, start: number, amount: number, unit: string) =>
  now > start + amount * timeUnitLength(unit);
