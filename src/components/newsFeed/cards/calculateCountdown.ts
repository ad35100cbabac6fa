import { twoDigits } from '@/components/user-interface/timeParts';

/** The live stream on Valentine's Day, at 21:00 in Turkey. */
const start = Date.UTC(2028, 1, 14, 18);
const length = 30 * 60_000;
const countedDown = 12 * 3_600_000;

/** 1 before the last hours, 2 while they are counted down, 3 live, 4 over. */
export type Countdown = {
  stage: 1 | 2 | 3 | 4;
  day: string;
  hour: string;
  minute: string;
  second: string;
};

function at(stage: Countdown['stage'], duration = 0): Countdown {
  const seconds = Math.floor(duration / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return {
    stage,
    day: twoDigits(hours / 24),
    hour: twoDigits(hours % 24),
    minute: twoDigits(minutes % 60),
    second: twoDigits(seconds % 60),
  };
}

/** How long until the live stream begins, or since it has begun. */
export function calculateCountdown(): Countdown {
  const left = start - Date.now();
  if (left < -length) return at(4);
  if (left < 0) return at(3, -left);
  return left < countedDown ? at(2, left) : at(1);
}
