import { api } from '@/api/api';
import { LikesPage } from './LikesPage';

/** The members who like the viewer. */
export const SwipeMatchesScreen = () => (
  <LikesPage routeName="SwipeMatches" load={api.swipe.get.SwipeReceived} />
);
