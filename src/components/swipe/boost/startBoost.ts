import { UseSingleBoost } from '@/components/profile/UserActions';

let lastStart: Promise<unknown> = Promise.resolve();

export function startBoost(): Promise<true> {
  const started = UseSingleBoost();
  lastStart = started.catch(() => {});
  return started;
}

/** Resolves when no boost is being started any more, also from a sheet that was closed meanwhile. */
export const boostIsStarted = (): Promise<unknown> => lastStart;
