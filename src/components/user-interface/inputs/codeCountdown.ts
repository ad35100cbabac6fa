import { timeParts } from '../timeParts';

/** The minutes and seconds until a code expires; a second counts until it is over, and hours aren't shown. */
export function codeCountdown(milliseconds: number): string {
  const { minutes, seconds } = timeParts(Math.ceil(milliseconds / 1000) * 1000);
  return `${minutes}:${seconds}`;
}
