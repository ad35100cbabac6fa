import { useRef } from 'react';
import { api } from '@/api/api';
import { useRecord } from '@/components/lists/useRecord';
import { useReturn } from '@/components/lists/useReturn';

/**
 * The member's mutual matches. For the server a match is new until it has been asked for once; here it stays new
 * for as long as the member looks at the inbox.
 */
export function useMatches() {
  const newOnes = useRef(0);
  useReturn(() => {
    newOnes.current = 0;
  });
  return useRecord('matches', async () => {
    const { items, data } = await api.swipe.get.SwipeMatches();
    newOnes.current = Math.max(newOnes.current, data.new_matches_count);
    return { items, data: { ...data, new_matches_count: newOnes.current } };
  });
}
