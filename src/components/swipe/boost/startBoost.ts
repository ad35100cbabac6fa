import { UseSingleBoost } from '@/components/profile/UserActions';

let starting: Promise<true> | undefined;

/** Spends a boost. While one is being started, also from a sheet that was closed meanwhile, no other one is. */
export function startBoost(): Promise<true> {
  starting ??= UseSingleBoost().finally(() => {
    starting = undefined;
  });
  return starting;
}
