export const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0');

/** What is left of a span of milliseconds: hours, minutes and seconds, of two digits at least. */
export function timeParts(milliseconds: number) {
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  return {
    hours: twoDigits(seconds / 3600),
    minutes: twoDigits((seconds % 3600) / 60),
    seconds: twoDigits(seconds % 60),
  };
}

/** "01:30:05". */
export function fullTime(milliseconds: number): string {
  const { hours, minutes, seconds } = timeParts(milliseconds);
  return `${hours}:${minutes}:${seconds}`;
}

/** "30:05": the hours stand only while there are any. */
export function shortTime(milliseconds: number): string {
  const { hours, minutes, seconds } = timeParts(milliseconds);
  return (hours === '00' ? [minutes, seconds] : [hours, minutes, seconds]).join(':');
}
