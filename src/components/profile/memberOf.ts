import type { FoundParams } from '@/navigation/routes';

/** The member whom the route of a profile page names; events may bring the id as a text. */
export const memberOf = ({ userId, getProfilePointer }: FoundParams<'Detail'> = {}) => ({
  userId: Number.parseInt(String(userId), 10) || 0,
  getProfilePointer: String(getProfilePointer || ''),
});
