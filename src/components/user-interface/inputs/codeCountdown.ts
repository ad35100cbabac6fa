const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The minutes and seconds until a code expires; a second counts until it is over, and hours aren't shown. */
export function codeCountdown(milliseconds: number): string {
  const seconds = Math.max(0, Math.ceil(milliseconds / 1000));
  return `${twoDigits(Math.floor((seconds % 3600) / 60))}:${twoDigits(seconds % 60)}`;
}
