import { getStoreState } from '@/store/store';

/** Covers the whole app until it is called with false: do so on every way out, failures included. */
export function SetClickBlocker(isBlocked = false): void {
  getStoreState().functions.blockClickToggle(isBlocked);
}
