import { api } from '@/api/api';
import { LikesPage } from './LikesPage';

/** The members with whom the like is mutual. */
export const SwipeMatchesMutualScreen = () => (
  <LikesPage routeName="SwipeMatchesMutual" load={api.swipe.get.SwipeMatches} />
);
