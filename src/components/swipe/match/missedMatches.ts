import { GetUserId } from '@/store/session';

type Missed = { memberId: number; announce: () => void };
let missed: readonly Missed[] = [];

/** Keeps a match whose answer came while the member was elsewhere. */
export function keepMissedMatch(memberId: number, announce: () => void): void {
  missed = [...missed, { memberId, announce }];
}

/** Announces them once the deck is in front; what the last member on the phone has missed is dropped. */
export function announceMissedMatches(): void {
  const waiting = missed;
  missed = [];
  for (const { memberId, announce } of waiting) if (memberId === GetUserId()) announce();
}
