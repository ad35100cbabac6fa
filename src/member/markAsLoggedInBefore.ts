import { changePersisted } from '@/store/changePersisted';

/** From now on a start without a login opens the login screen, not the landing page. */
export const markAsLoggedInBefore = () => changePersisted({ loggedInBefore: true });
