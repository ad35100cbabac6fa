import { useState } from 'react';
import { useMarked } from '@/member/marks';

/** Whether the viewer has blocked a member, or taken them out of the matches, since this is on screen. */
export function useHasLeft(userId: number): boolean {
  const isBlocked = useMarked('blocked', userId, false);
  const isUnmatched = useMarked('unmatched', userId, false);
  const [before] = useState({ isBlocked, isUnmatched });
  return (isBlocked && !before.isBlocked) || (isUnmatched && !before.isUnmatched);
}
