const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** What is left of a span of milliseconds, as hours, minutes and seconds. */
export function countdownText(milliseconds: number): string {
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  return [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map(twoDigits).join(':');
}
